#pragma once

#include <set>

#include "levels/progress/LevelsProgress.h"

namespace quorbel {

// Puts the levels in the order in which they stand on the map: the default ones by number, and between them
// the special ones. A special level keeps the place that it got once; a new one comes right after the
// player's last open default level. The places are written into the special levels' progress.
class BaseCreateLevelSequenceStrategy {
 public:
  using Levels = BaseLevelsProgress::Levels;
  // `open`: how many default levels are.
  BaseCreateLevelSequenceStrategy(const Levels& defaults, const Levels& specials, LevelsProgress& progress,
                                  int open);
  virtual ~BaseCreateLevelSequenceStrategy() = default;
  std::vector<int> create();  // the level ids

 protected:
  virtual void placeKnown();
  void insert(int id, int index);  // and takes note of it

  const Levels& specials_;
  LevelsProgress& progress_;
  int next_;  // index of the place for a new special level
  std::set<int> placed_;

 private:
  std::vector<int> sequence_;
};

}  // namespace quorbel
