#include "shop/popup/AwaitedProduct.h"

#include <algorithm>
#include <cmath>

#include "shop/popup/ShopListButtonDefaultContent.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr double PALE = 0.14, BRIGHT = 0.1;               // alpha, and what the light adds to it
constexpr double GROWTH = 0.2, STEP = 0.03, SMALL = 0.7;  // the first two in seconds
constexpr double PALES = 0.3, FULL = 0.75;                // seconds, alpha
constexpr double ROUND = 1.1, BEHIND = 0.16;              // seconds of the light's way, and from row to row
constexpr double ICON = 0.62, MARGIN = 24, LINE = 24;     // the icon's in parts of the height
constexpr double LINES[][2] = {{-LINE - 4, 120}, {4, 230}};  // of text: from the middle down, and the width
}  // namespace

Rectangle AwaitedProduct::ownBounds() const { return {0, 0, ShopListButtonDefaultContent::WIDTH, height_}; }

void AwaitedProduct::build() {
  const double size = ICON * height_;
  const auto shape = panel("rect_fiolet", ownBounds().width, height_),
             icon = panel("rect_fiolet", size, size);
  icon->place(MARGIN, (height_ - size) / 2);
  addChildren(shape, icon);
  for (const auto& [down, width] : LINES) {
    const auto line = panel("rect_fiolet", width, LINE);
    line->corners(LINE / 60);
    line->place(2 * MARGIN + size, height_ / 2 + down);
    addChild(line);
  }
  centrePivot();
  place(ownBounds().width / 2, height_ / 2);
  onFrame(0);
  addEventListener(ADDED_TO_STAGE, {this, [this] { addFrameListener({this, &AwaitedProduct::onFrame}); }});
  addEventListener(REMOVED_FROM_STAGE, {this, [this] {
                                          removeFrameListener({this, &AwaitedProduct::onFrame});
                                        }});
}

void AwaitedProduct::onFrame(double seconds) {
  time_ += seconds;
  const double light = std::sin(2 * M_PI * (time_ - BEHIND * index_) / ROUND);
  const double lit = PALE + BRIGHT * std::max(light, 0.0);
  if (replaces_) {
    const double left = 1 - std::min(time_ / PALES, 1.0);
    return alpha(lit + (FULL - lit) * left * left);
  }
  const double left = 1 - std::clamp((time_ - STEP * index_) / GROWTH, 0.0, 1.0);
  scale(1 - (1 - SMALL) * left * left);
  alpha((1 - left * left) * lit);
}

}  // namespace quorbel
