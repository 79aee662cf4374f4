#pragma once

#include "levels/LevelManager.h"
#include "levels/ProgressManager.h"

namespace quorbel {

// What the other parts of the game ask about levels and progress, and where they record results. A level is
// named by its position, its place on the map from 1; the managers behind it know it by itself. Champions and
// question slots are counted from 0.
class LevelSystem : public AbstractModel {
 public:
  static LevelSystem& inst();

  void init();  // once the levels are read
  int levelsCount() const { return levels().levelsCount(); }
  LevelPtr getLevel(int position) const { return levels().getLevel(position); }
  int getNextDefaultLevelIndex(int position) const { return levels().getNextDefaultLevelIndex(position); }

  ProgressChange setProgress(int position, int championIndex, int result);  // of the champion's duel
  ProgressChange addToProgress(int position, int championIndex, int slot, int points);
  void setLevelProgress(int position, int result);

  std::vector<int> getProgressForLevel(int position) const;
  std::vector<int> getProgressForChampion(int position, int championIndex) const;
  int getChallengedChampionsCount() const { return progress().getChallengedChampionsCount(); }

  // Each answers with a Playable.
  int canPlayToQuestion(int position, int championIndex, int slot) const;
  int canPlayWithChampion(int position, int championIndex) const;
  int canPlayWithSuperChampion(int position) const;
  bool levelIsOpen(int position) const;
  int getLastOpenedChampionIndex(int position) const;  // the one to play now; -1: all six are beaten
  int incLevelVisitsCount(int position);  // visits of a special level before this one; -1: no special level

  void syncronize() { progress().syncronize(); }
  void resetProgress() { progress().resetProgress(); }
  void readAgain();  // another player's progress
  void resetProgressTo(const Value& tree) { progress().resetProgressTo(tree); }
  void setForceProgress(const Value& document) { progress().setForceProgress(document); }

 private:
  static LevelManager& levels() { return LevelManager::instance(); }
  static ProgressManager& progress() { return ProgressManager::instance(); }
  const LevelProgress& of(int position) const;
};

}  // namespace quorbel
