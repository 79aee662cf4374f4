#include "ui/motion/ZoomAmination.h"

#include <cmath>

namespace quorbel {

void ZoomAmination::start() {
  if (!target()) return;
  active_ = true;
  stopping_ = false;
  clock_ = 0;
  if (!box_) box_.emplace(*target());
  BaseAnimation::start();
}

void ZoomAmination::stop() {
  stopping_ = running();
  active_ = false;
}

void ZoomAmination::reset() {
  BaseAnimation::stop();
  active_ = stopping_ = false;
  clock_ = 0;
  if (!box_ || !target()) return;
  target()->scale(startScale_);
  box_->centre(*target());
}

void ZoomAmination::dispose() {
  BaseAnimation::stop();
  BaseAnimation::dispose();
}

void ZoomAmination::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  object->scale(startScale_ + power_ * std::sin(3 * clock_));
  clock_ += seconds;
  if (stopping_ && std::abs(object->scaleX() - startScale_) <= 0.01) return reset();
  box_->centre(*object);
}

}  // namespace quorbel
