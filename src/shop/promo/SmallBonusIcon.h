#pragma once

#include "server/PurchaseVO.h"
#include "shop/icons/CountBubble.h"

namespace quorbel {

// What a promotion offers, small enough for its badge, with the number of it.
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
