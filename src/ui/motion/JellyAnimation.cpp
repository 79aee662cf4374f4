/*
 * Sets the scale straight from a sine of clock_, without a tween, and then has box_ centre the
 * target again.
 */
#include "ui/motion/JellyAnimation.h"

#include <cmath>

namespace quorbel {

double JellyAnimation::breath(double phase) const {
  return 1.025 + 0.025 * std::sin(clock_ * animationSpeed + phase);
}

void JellyAnimation::start() {
  if (!target()) return;
  clock_ = 0;
  // An old box is kept, as the target may have been stopped in mid-breath.
  if (!box_) box_.emplace(*target());
  BaseAnimation::start();
}

void JellyAnimation::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  const double across = breath(0);
  object->scaleX(across);
  object->scaleY(1 / across);
  clock_ += seconds;
  box_->centre(*object);
}

}  // namespace quorbel
