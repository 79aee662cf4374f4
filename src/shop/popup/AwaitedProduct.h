#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The pale outline of a row of the shop, in its place until the product comes. The outlines spring up one
// after another, then a light runs down over them.
class AwaitedProduct : public Sprite {
 public:
  AwaitedProduct(int index, double height) : index_(index), height_(height) {}
  Rectangle ownBounds() const override;

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  int index_;
  double height_, time_ = 0;
};

}  // namespace quorbel
