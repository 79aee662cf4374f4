#pragma once

#include "server/PurchaseVO.h"
#include "stage/Sprite.h"

namespace quorbel {

// Where a product will stand in the shop's list: a pale shape of its row, with its picture there already.
class ShopPlace : public Sprite {
 public:
  explicit ShopPlace(PurchasePtr vo) : vo_(std::move(vo)) {}
  void makeWay(double after);  // in seconds: the product itself comes

 protected:
  void build() override;

 private:
  PurchasePtr vo_;
  DisplayPtr picture_;
};

}  // namespace quorbel
