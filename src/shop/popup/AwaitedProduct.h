#pragma once

#include <limits>

#include "shop/popup/ShopRow.h"
#include "stage/Quad.h"
#include "stage/Sprite.h"

namespace quorbel {

// A product of the shop, pale in its place until its row comes. Products spring up one after another, unless
// they stand in place of others, then a light runs down over them.
class AwaitedProduct : public Sprite {
 public:
  AwaitedProduct(int index, ShopRow row, bool replaces)
      : index_(index), row_(std::move(row)), replaces_(replaces) {}
  void giveWay(double delay) { leaves_ = time_ + delay - LEAVES; }  // the row grows there after so long
  Rectangle ownBounds() const override;

 protected:
  void build() override;

 private:
  static constexpr double LEAVES = 0.12;  // seconds
  void onFrame(double seconds);

  int index_;
  ShopRow row_;
  bool replaces_;
  std::shared_ptr<Quad> veil_;  // as white as the sheet
  double time_ = 0, leaves_ = std::numeric_limits<double>::infinity();
};

}  // namespace quorbel
