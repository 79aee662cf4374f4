#pragma once

#include "server/PurchaseVO.h"
#include "shop/icons/CountBubble.h"

namespace quorbel {

// The icon of what a promotion offers, with the number of pieces, small enough for the promotion's badge.
class SmallBonusIcon : public Sprite {
 public:
  explicit SmallBonusIcon(double size) : size_(size) {}
  void protuctVO(const PurchasePtr& vo);
  Rectangle ownBounds() const override { return {0, 0, size_, size_}; }

 protected:
  void build() override;

 private:
  double size_;
  ImagePtr picture_;
  std::shared_ptr<CountBubble> bubble_;
};

}  // namespace quorbel
