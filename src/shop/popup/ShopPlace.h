#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"

namespace quorbel {

// The place kept free for a product in the shop's list: a faint shape of its row, with a faint picture.
class ShopPlace : public Sprite {
 public:
  ShopPlace(PurchasePtr vo, double height) : vo_(std::move(vo)), height_(height) {}
  void makeWay(double after);  // after so many seconds, fades the picture out for the product itself

 protected:
  void build() override;

 private:
  PurchasePtr vo_;
  double height_;
  DisplayPtr picture_;
};

}  // namespace quorbel
