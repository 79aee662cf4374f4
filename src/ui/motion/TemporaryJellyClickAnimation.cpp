#include "ui/motion/TemporaryJellyClickAnimation.h"

#include <cmath>

namespace quorbel {

void TemporaryJellyClickAnimation::onPress() {
  start();
  JellyClickAnimation::onPress();
}

void TemporaryJellyClickAnimation::advanceTime(double seconds) {
  JellyClickAnimation::advanceTime(seconds);
  // Not before the finger's squash has ended, which still owes a click.
  if (clock_ < 1 || squashing() || !target()) return;
  if (std::abs(target()->scaleX() - scale()) <= 0.0001) stop();
}

}  // namespace quorbel
