/*
 * Counts the shown number up along an easing curve. newCount() sets the target, start() adds the
 * field to the stage's clock, and advanceTime() derives the value from the time passed until the
 * target is reached.
 */
#include "ui/AnimatedCounterTextField.h"

#include <algorithm>

#include "stage/Stage.h"

namespace quorbel {

void AnimatedCounterTextField::currentCount(int v) {
  current_ = v;
  const std::string digits = std::to_string(v);
  if (needAutoScale > -1) autoScale(int(digits.size()) > needAutoScale);
  text(digits);
  onCount();
}

void AnimatedCounterTextField::newCount(int v) {
  target_ = v;
  if (v <= current_) currentCount(v);
}

void AnimatedCounterTextField::start() {
  if (target_ <= current_) return currentCount(target_);
  easing_ = easing(transition);
  // The first step is shown at once and the curve begins there: from 0 to 10 it runs from 1.
  currentCount(current_ + 1);
  from_ = current_;
  time_ = 0;
  counting_ = true;
  Stage::current()->clock()->add(sharedOf(this));
}

void AnimatedCounterTextField::stop() {
  counting_ = false;
  if (auto* shown = Stage::current()) shown->clock()->remove(this);
}

// Tries the curve frame by frame, so the result may be up to a frame late.
double AnimatedCounterTextField::timeUntil(double part) const {
  constexpr double FRAME = 1.0 / 60;
  const Easing pace = easing(transition);
  double time = 0;
  while (time < duration && pace(time / duration) < part) time += FRAME;
  return time;
}

void AnimatedCounterTextField::advanceTime(double seconds) {
  if (current_ >= target_) {
    if (current_ != target_) currentCount(target_);
    return stop();
  }
  time_ += seconds;
  const double part = duration > 0 ? std::min(time_ / duration, 1.0) : 1;
  // The fraction is cut off: 5.5 shows as 5.
  const int value = int(lerp(from_, target_, easing_(part)));
  if (value != current_) currentCount(value);
}

}  // namespace quorbel
