#pragma once

#include "server/PurchaseVO.h"
#include "shop/icons/CountBubble.h"

namespace quorbel {

// The picture of a product of the shop, with the number of pieces, in a square of `size`. An unknown product
// looks like credits. The temporary extension of the gauge says how many hours it lasts, or with `forRow` by
// how many credits it enlarges the gauge.
class ProductIcon : public Sprite {
 public:
  explicit ProductIcon(double size, bool forRow = false) : size_(size), forRow_(forRow) {}
  static ImagePtr pictureOf(const PurchaseVO& vo, double size);  // without the number
  void protuctVO(const PurchasePtr& vo);
  void grey(bool v);  // for a product that can't be had now
  Rectangle ownBounds() const override { return {0, 0, size_, size_}; }

 protected:
  void build() override;

 private:
  double size_;
  bool forRow_;
  ImagePtr picture_;
  TextFieldPtr label_;  // on an extension of the gauge: what it brings
  std::shared_ptr<CountBubble> bubble_;
};

}  // namespace quorbel
