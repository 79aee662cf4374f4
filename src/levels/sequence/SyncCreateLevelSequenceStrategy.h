#pragma once

#include "levels/sequence/BaseCreateLevelSequenceStrategy.h"

namespace quorbel {

// Orders the levels after a change to another account, whose map may have had another order: completed
// special levels come just before the player's last open default level, all others just after it.
class SyncCreateLevelSequenceStrategy : public BaseCreateLevelSequenceStrategy {
 public:
  using BaseCreateLevelSequenceStrategy::BaseCreateLevelSequenceStrategy;

 protected:
  void placeKnown() override;
};

}  // namespace quorbel
