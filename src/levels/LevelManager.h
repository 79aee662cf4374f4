#pragma once

#include <map>

#include "device/Database.h"
#include "device/EventDispatcher.h"
#include "levels/Level.h"

namespace quorbel {

// All levels and champions that this version of the game may show. The first call of instance() starts to
// read them from the content database, which must be open. "complete" is raised once everything is read,
// "error" when that fails.
class LevelManager : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  static constexpr int firstLevelIndex = 1;  // position and number of the first level
  static LevelManager& instance();
  void load();  // reads everything; called again after an error

  // A position is a level's place on the map, counted from 1. Outside the map these return null.
  LevelPtr getLevel(int position) const;
  ChampionPtr getChampionForLevel(int position, int championIndex) const;
  ChampionPtr getSuperChampionForLevel(int position) const;
  ChampionPtr getChampion(int id) const;
  int levelsCount() const { return int(default_.size() + special_.size()); }
  int championsCount() const { return int(champions_.size()); }
  bool isLastLevel(int position) const { return position == levelsCount(); }
  // Returns the place, counted from 0, of the first default level at this position or behind it; -1: none.
  int getNextDefaultLevelIndex(int position) const;

  const std::vector<int>& getLevelSequence() const { return sequence_; }  // level ids in map order
  void setLevelSequence(std::vector<int> ids) { sequence_ = std::move(ids); }
  using Levels = std::map<int, LevelPtr>;  // by id
  const Levels& getDefaultLevels() const { return default_; }
  const Levels& getSpecialLevels() const { return special_; }

 protected:
  void build() override { load(); }

 private:
  void onError(const SqlError& error);
  void onChampions(const Database::Rows& rows);
  void onLevels(const Database::Rows& rows);

  std::map<int, ChampionPtr> champions_;
  Levels default_, special_;
  std::vector<int> sequence_;
};

}  // namespace quorbel
