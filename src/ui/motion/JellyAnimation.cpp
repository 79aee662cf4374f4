#include "ui/motion/JellyAnimation.h"

#include <cmath>

namespace quorbel {

double JellyAnimation::breath(double phase) const {
  return 1.025 + 0.025 * std::sin(_clock * animationSpeed + phase);
}

void JellyAnimation::start() {
  if (!target()) return;
  _clock = 0;
  if (!_box) _box.emplace(*target());
  BaseAnimation::start();
}

void JellyAnimation::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  const double across = breath(0);
  object->scaleX(across);
  object->scaleY(1 / across);
  _clock += seconds;
  _box->centre(*object);
}

}  // namespace quorbel
