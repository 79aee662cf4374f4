#pragma once

#include <set>

#include "levels/progress/LevelsProgress.h"

namespace quorbel {

// Puts the levels in the order in which they stand on the map: the default levels by number, and the special
// levels between them. A special level keeps its place; a new one comes right after the player's last open
// default level. The places are written into the progress of the special levels.
class BaseCreateLevelSequenceStrategy {
 public:
  using Levels = BaseLevelsProgress::Levels;
  // `open` is the number of default levels that are open.
  BaseCreateLevelSequenceStrategy(const Levels& defaults, const Levels& specials, LevelsProgress& progress,
                                  int open);
  virtual ~BaseCreateLevelSequenceStrategy() = default;
  std::vector<int> create();  // the level ids

 protected:
  virtual void placeKnown();
  void insert(int id, int index);  // puts the level there and records its place

  const Levels& specials_;
  LevelsProgress& progress_;
  int next_;  // index of the place for a new special level
  std::set<int> placed_;

 private:
  std::vector<int> sequence_;
};

}  // namespace quorbel
