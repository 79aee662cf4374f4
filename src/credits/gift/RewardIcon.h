#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"

namespace quorbel {

// What was given, one item a row: how many, times, what.
class RewardIcon : public Sprite {
 public:
  void setReward(const std::vector<PurchasePtr>& items);
  const DisplayObject& firstIcon() const;  // of the credits, if there are any

 protected:
  void build() override { touchable(false); }
};

}  // namespace quorbel
