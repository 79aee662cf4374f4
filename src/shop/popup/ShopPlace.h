#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"

namespace quorbel {

// Where a product will stand in the shop's list: a faint shape of its row, with its picture there already.
class ShopPlace : public Sprite {
 public:
  ShopPlace(PurchasePtr vo, double height) : vo_(std::move(vo)), height_(height) {}
  void makeWay(double after);  // in seconds: the product itself comes

 protected:
  void build() override;

 private:
  PurchasePtr vo_;
  double height_;
  DisplayPtr picture_;
};

}  // namespace quorbel
