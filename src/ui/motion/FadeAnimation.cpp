/*
 * Tweens alpha and sets visible around it: show() turns it on before the first step, and
 * onComplete() turns it off after a fade out.
 */
#include "ui/motion/FadeAnimation.h"

namespace quorbel {

void FadeAnimation::init(DisplayObject* target, double time, const std::string& transition,
                         FadeCallback completeCallback) {
  BaseAnimation::init(target, time, transition);
  callback_ = std::move(completeCallback);
}

void FadeAnimation::show() {
  if (!target()) return;
  target()->visible(true);
  target()->alpha(0);
  showing_ = true;
  fade(1);
}

void FadeAnimation::hide() {
  showing_ = false;
  fade(0);
}

void FadeAnimation::fade(double to) {
  if (!target()) return;
  _tween->alpha(to);
  start();
}

void FadeAnimation::onComplete() {
  target()->visible(showing_);
  // A copy, since the callback may call init(), which replaces callback_ while it runs.
  const auto callback = callback_;
  callback({TYPE(showing_ ? COMPLETE_SHOW : COMPLETE_HIDE)});
}

}  // namespace quorbel
