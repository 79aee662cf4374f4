#include "shop/popup/AwaitedProduct.h"

#include <algorithm>
#include <cmath>

#include "shop/popup/ShopListButton.h"
#include "shop/popup/ShopListButtonDefaultContent.h"

namespace quorbel {

namespace {
constexpr double VEIL = 0.62, BRIGHT = 0.2;               // alpha, and what the light takes from it
constexpr double GROWTH = 0.2, STEP = 0.03, SMALL = 0.7;  // the first two in seconds
constexpr double ROUND = 1.1, BEHIND = 0.16;              // seconds of the light's way, and from row to row
constexpr double SHADOW = 6;                              // of a row, below
}  // namespace

Rectangle AwaitedProduct::ownBounds() const {
  return {0, 0, ShopListButtonDefaultContent::WIDTH, ShopListButtonDefaultContent::heightFor(row_.vo->group)};
}

void AwaitedProduct::build() {
  touchable(false);
  const auto product = make<ShopListButton>(row_.vo->group, nullptr);
  product->data(row_);
  veil_ = make<Quad>(ownBounds().width, ownBounds().height + SHADOW, Constants::COLOR_WHITE);
  addChildren(product, veil_);
  centrePivot();
  place(ownBounds().width / 2, ownBounds().height / 2);
  onFrame(0);
  addEventListener(ADDED_TO_STAGE, {this, [this] { addFrameListener({this, &AwaitedProduct::onFrame}); }});
  addEventListener(REMOVED_FROM_STAGE, {this, [this] {
                                          removeFrameListener({this, &AwaitedProduct::onFrame});
                                        }});
}

void AwaitedProduct::onFrame(double seconds) {
  time_ += seconds;
  const double light = std::sin(2 * M_PI * (time_ - BEHIND * index_) / ROUND);
  const double left = replaces_ ? 0 : 1 - std::clamp((time_ - STEP * index_) / GROWTH, 0.0, 1.0);
  const double gone = std::clamp((time_ - leaves_) / LEAVES, 0.0, 1.0);
  scale(1 - (1 - SMALL) * left * left);
  alpha(gone < 1 ? 1 - left * left : 0);
  veil_->alpha(std::lerp(VEIL - BRIGHT * std::max(light, 0.0), 1, gone));
}

}  // namespace quorbel
