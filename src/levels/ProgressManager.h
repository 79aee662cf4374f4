#pragma once

#include <map>

#include "core/SORepository.h"
#include "duels/Missions.h"
#include "levels/Level.h"
#include "levels/LevelProgress.h"

namespace quorbel {

// The player's progress on all levels and missions. Every change is kept on this device at once.
class ProgressManager : public AbstractModel {
 public:
  static ProgressManager& instance();
  static Missions& missions() { return *instance().missions_; }
  ProgressManager();

  ProgressChange setProgress(const Level& level, int championIndex, int result);
  ProgressChange addToProgress(const Level& level, int championIndex, int slot, int points);
  void setLevelProgress(const Level& level, int result);
  const LevelProgress& of(const Level& level) const;

  bool levelIsOpen(const Level& level) const;
  int getLastOpenedLevelIndex() const;  // position
  int getChallengedChampionsCount() const;
  int missionCountResult();  // ends the current mission: 1 accomplished, 0 failed, -2 there was none

  void save(bool sync = true);
  void syncronize() {}  // nowhere to compare with yet: this device holds the only copy
  void resetProgress();
  void setForceProgress(const Value& document);  // {l, sl, m}

 protected:
  void build() override;

 private:
  using Tree = std::map<int, LevelProgress>;
  LevelProgress& at(const Level& level);
  static Tree read(const Value& stored);

  SORepository store_;
  std::shared_ptr<Missions> missions_;
  Tree progress_;  // by level number
  Tree special_;   // by level id
};

}  // namespace quorbel
