#include "tutorial/overlay/CirclePointer.h"

#include <algorithm>

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double AIR = 7;  // points around the target
// Of the ring's picture: within the line, what is around that, and how much of it the line takes.
constexpr double RADIUS = 58, OUTSIDE = 6, LINE = 4;

// The target with air around it. Where the ring would leave the stage it is narrower and stands further in,
// unless the target itself leaves it.
Rectangle spotAround(const Rectangle& target, double air) {
  const Rectangle spot{target.x - air, target.y - air, target.width + 2 * air, target.height + 2 * air};
  const double line = LINE * std::min(spot.width, spot.height) / 2 / RADIUS;
  const double left = target.x, right = Dimension::stageWidth() - target.right();
  const double less = (air + line - std::min(left, right)) / 2;
  if (less <= 0 || std::min(left, right) < 0) return spot;
  return {spot.x + (left < right ? 2 * less : 0), spot.y + less, spot.width - 2 * less,
          spot.height - 2 * less};
}

}  // namespace

void CirclePointer::build() {
  dark_ = make<Image>(Texture::white());
  dark_->box(Dimension::stageWidth(), Dimension::stageHeight());
  dark_->color(0);
  dark_->alpha(0.4);
  spot_ = SpotFilter(Dimension::stageWidth(), Dimension::stageHeight());
  ring_ = panel("spot_ring");
  addFrameListener({this, &CirclePointer::onFrame});
}

void CirclePointer::show() {
  const Rectangle spot = spotAround(_data.target, AIR * Dimension::relativeScale());
  spot_.spotSetup(spot, 0);
  spot_.start();
  dark_->filter(spot_.filter());
  const double size = std::min(spot.width, spot.height) / 2 / RADIUS, more = 2 * OUTSIDE * size;
  ring_->corners(size);
  ring_->width(spot.width + more);
  ring_->height(spot.height + more);
  ring_->place(spot.x - more / 2, spot.y - more / 2);
  ring_->alpha(0);
  addChildren(dark_, ring_);
}

void CirclePointer::onFrame(double seconds) {
  if (!dark_->parent()) return;
  if (!spot_.advance(seconds)) return removeChildren();
  ring_->alpha(std::max(0.0, 2 * spot_.position() - 1));
  dark_->filter(spot_.filter());
}

}  // namespace quorbel
