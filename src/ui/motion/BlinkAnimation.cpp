#include "ui/motion/BlinkAnimation.h"

#include <algorithm>

#include "stage/Sprite.h"

namespace quorbel {

namespace {
constexpr double STEP = 0.033, SLOW = 0.5, FAST = 5.5, CALM = 0.8;
constexpr double CROSSES = 0.33, LEAVES = 0.6353333333333;  // parts of the sweep
}  // namespace

void BlinkAnimation::init(DisplayObject* target, double time, const std::string& transition,
                          CompleteCallback completeCallback) {
  if (light_) light_->removeFromParent(true);
  BaseAnimation::init(target, time, transition, std::move(completeCallback));
  light_ = picture(textureName_);
  light_->alpha(0.5);
  light_->touchable(false);
  show(0, viewPort_.width, 0, 1);
}

void BlinkAnimation::start() {
  auto* container = dynamic_cast<Sprite*>(target());
  if (!container) return;
  clock_ = 0;
  container->addChild(light_);
  BaseAnimation::start();
}

void BlinkAnimation::startWithDelay(double delay) {
  wait_ = delay;
  show(0, 0, 0, 0);
  start();
}

void BlinkAnimation::stop() {
  BaseAnimation::stop();
  if (light_) light_->removeFromParent();
}

void BlinkAnimation::show(double left, double width, double u, double uRight) {
  width_ = std::max(width, 0.0);
  u = std::min(u, 1.0);
  light_->place(viewPort_.x + left, viewPort_.y);
  light_->box(width_, viewPort_.height);
  light_->window({u, 0, std::min(uRight, 1.0) - u, 1});
}

// The clock takes the same step each frame, times a speed that swells and falls: the light begins slowly,
// shoots to the middle and slows down again as it leaves.
void BlinkAnimation::advanceTime(double seconds) {
  if (!target()) return;
  if (wait_ > 0) {
    wait_ -= seconds;
    return;
  }
  const double done = clock_ / _time, all = viewPort_.width;
  if (done <= CROSSES) {
    const double p = 1.5 * done;
    show(0, all * p, 0, p);
    if (p > 0.15) speed_ = std::min(speed_ * 1.65, FAST);
  } else if (done <= LEAVES) {
    const double p = 1.5 * (done - 0.3);
    show(all * p, lerp(width_, all * 0.5, p), p, 0.5 + p);
    if (speed_ > CALM) speed_ /= 1.3;
  } else {
    const double p = 0.5 + 1.5 * (done - LEAVES);
    show(all * p, all * (1 - p), p, 1);
    if (speed_ > CALM) speed_ /= 1.2;
  }
  if (clock_ >= _time) {
    speed_ = SLOW;
    clock_ = 0;
    wait_ = pause_;
  } else {
    clock_ += STEP * speed_;
  }
}

}  // namespace quorbel
