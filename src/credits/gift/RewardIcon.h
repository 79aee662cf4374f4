#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Shows what was given, one item in each row: its number, a cross and its picture.
class RewardIcon : public Sprite {
 public:
  void setReward(const std::vector<PurchasePtr>& items);
  const ImagePtr& firstIcon() const { return firstIcon_; }  // that of the credits, if there are any

 protected:
  void build() override { touchable(false); }

 private:
  ImagePtr firstIcon_;
};

}  // namespace quorbel
