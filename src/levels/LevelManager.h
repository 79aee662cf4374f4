#pragma once

#include <map>

#include "device/Database.h"
#include "device/EventDispatcher.h"
#include "levels/Level.h"

namespace quorbel {

// All levels and champions that this version of the game may show. The first access starts reading them from
// the content database, which must be open: "complete" is raised once, when everything is there, or "error".
class LevelManager : public EventDispatcher {
 public:
  static constexpr const char* COMPLETE = "complete";
  static constexpr int firstLevelIndex = 1;  // position and number of the first level
  static LevelManager& instance();
  void load();  // once more, after an error

  // Positions are places on the map, from 1. Outside the map there is none.
  LevelPtr getLevel(int position) const;
  ChampionPtr getChampionForLevel(int position, int championIndex) const;
  ChampionPtr getSuperChampionForLevel(int position) const;
  ChampionPtr getChampion(int id) const;
  int levelsCount() const { return int(default_.size() + special_.size()); }
  int championsCount() const { return int(champions_.size()); }
  bool isLastLevel(int position) const { return position == levelsCount(); }
  int getNextDefaultLevelIndex(int position) const;  // the first one from there on, counted from 0; -1: none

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
