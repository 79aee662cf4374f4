/*
 * Runs one tween on a target that is held only weakly. init() makes the tween and start() puts the
 * animation on the clock. advanceTime() then drives it and leaves the clock once it has finished.
 */
#include "ui/motion/BaseAnimation.h"

#include "stage/Stage.h"

namespace quorbel {

void BaseAnimation::init(DisplayObject* target, double time, const std::string& transition,
                         CompleteCallback completeCallback) {
  // The box was measured on the old target; the same target keeps its box over a new init().
  if (target != this->target()) box_.reset();
  if (target && !box_ && running()) box_.emplace(*target);  // it goes on with the new one
  _target = sharedOf(target);
  _time = time;
  _transition = transition;
  _completeCalback = std::move(completeCallback);
  reset();
}

void BaseAnimation::reset() {
  if (!target()) return;
  _tween = make<Tween>(target(), _time, _transition);
  _tween->onComplete = {this, &BaseAnimation::onComplete};
}

void BaseAnimation::start() { Stage::current()->clock()->add(sharedOf(this)); }

void BaseAnimation::stop() {
  if (auto* stage = Stage::current()) stage->clock()->remove(this);
}

void BaseAnimation::dispose() {
  stop();
  _tween = nullptr;
  box_.reset();
  _target.reset();
}

void BaseAnimation::advanceTime(double seconds) {
  const auto tween = _tween;  // its end may begin the next run
  if (tween) tween->advanceTime(seconds);
  // If the end has called init(), this is already the new tween. The class is named so that an
  // override that puts the target back doesn't run at a natural end.
  if (_tween && _tween->finished()) BaseAnimation::stop();
}

bool BaseAnimation::running() const {
  auto* stage = Stage::current();
  return stage && stage->clock()->contains(this);
}

void BaseAnimation::onComplete() { _completeCalback(*this); }

}  // namespace quorbel
