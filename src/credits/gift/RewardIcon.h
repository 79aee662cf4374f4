#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// What was given, one item a row: how many, times, what.
class RewardIcon : public Sprite {
 public:
  void setReward(const std::vector<PurchasePtr>& items);
  const ImagePtr& firstIcon() const { return firstIcon_; }  // of the credits, if there are any

 protected:
  void build() override { touchable(false); }

 private:
  ImagePtr firstIcon_;
};

}  // namespace quorbel
