#pragma once

#include "server/PurchaseVO.h"
#include "shop/icons/CountBubble.h"

namespace quorbel {

// The picture of something that the shop sells, with how many there are, in a square of `size`. An unknown
// product looks like credits. `forRow`: a gauge enlarged for a time says by how much, not for how long.
class ProductIcon : public Sprite {
 public:
  explicit ProductIcon(double size, bool forRow = false) : size_(size), forRow_(forRow) {}
  static ImagePtr pictureOf(const PurchaseVO& vo, double size);  // alone
  void protuctVO(const PurchasePtr& vo);
  void grey(bool v);  // it can't be had now
  Rectangle ownBounds() const override { return {0, 0, size_, size_}; }

 protected:
  void build() override;

 private:
  double size_;
  bool forRow_;
  ImagePtr picture_;
  TextFieldPtr label_;  // on the jar
  std::shared_ptr<CountBubble> bubble_;
};

}  // namespace quorbel
