#pragma once

#include "levels/LevelManager.h"
#include "levels/ProgressManager.h"

namespace quorbel {

// Here the other parts of the game ask about levels and the player's progress, and record results. A position
// is a level's place on the map, counted from 1. Champions and question slots are counted from 0.
class LevelSystem : public AbstractModel {
 public:
  static LevelSystem& inst();

  void init();  // called once the levels are read
  int levelsCount() const { return levels().levelsCount(); }
  LevelPtr getLevel(int position) const { return levels().getLevel(position); }
  int getNextDefaultLevelIndex(int position) const { return levels().getNextDefaultLevelIndex(position); }

  // Records the result of the champion's duel.
  ProgressChange setProgress(int position, int championIndex, int result);
  // Adds the points of a question to one of the champion's slots.
  ProgressChange addToProgress(int position, int championIndex, int slot, int points);
  // Records the result of the super champion's duel.
  void setLevelProgress(int position, int result);

  // The results of the level's duels, and the points of the champion's slots.
  std::vector<int> getProgressForLevel(int position) const;
  std::vector<int> getProgressForChampion(int position, int championIndex) const;
  int getChallengedChampionsCount() const { return progress().getChallengedChampionsCount(); }

  // These return a value of Playable.
  int canPlayToQuestion(int position, int championIndex, int slot) const;
  int canPlayWithChampion(int position, int championIndex) const;
  int canPlayWithSuperChampion(int position) const;
  bool levelIsOpen(int position) const;
  int getLastOpenedChampionIndex(int position) const;  // the champion to play now; -1: all six are beaten
  // Counts a visit to a special level. Returns how often it was visited before; -1 for an ordinary level.
  int incLevelVisitsCount(int position);

  void syncronize() { progress().syncronize(); }
  void resetProgress() { progress().resetProgress(); }
  void readAgain();  // called when another player begins to play on this device
  void resetProgressTo(const Value& tree) { progress().resetProgressTo(tree); }
  void setForceProgress(const Value& document) { progress().setForceProgress(document); }

 private:
  static LevelManager& levels() { return LevelManager::instance(); }
  static ProgressManager& progress() { return ProgressManager::instance(); }
  const LevelProgress& of(int position) const;
};

}  // namespace quorbel
