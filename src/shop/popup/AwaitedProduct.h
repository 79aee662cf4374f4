#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The pale outline of a row of the shop, in its place until the product comes. The outlines spring up one
// after another, then a light runs down over them. In the place of a product that goes it pales from its
// colour.
class AwaitedProduct : public Sprite {
 public:
  AwaitedProduct(int index, double height, bool replaces)
      : index_(index), height_(height), replaces_(replaces) {}
  Rectangle ownBounds() const override;

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  int index_;
  double height_, time_ = 0;
  bool replaces_;
};

}  // namespace quorbel
