/*
 * Scales the target while centre(), called at each update, can hold its middle where the box
 * recorded at the start had it.
 */
#include "ui/motion/AppearAnimation.h"

#include "core/Game.h"
#include "core/SoundEnum.h"

namespace quorbel {

void AppearAnimation::start() {
  if (!target()) return;
  // A restart keeps the first box, as the target may by now be partly scaled and moved.
  if (!underWay_ || !box_) box_.emplace(*target());
  underWay_ = restarted_ = true;
  target()->scale(startScale_);
  centre();
  _tween->scale(endScale_);
  _tween->onUpdate = {this, &AppearAnimation::centre};
  if (needSounds_) Game::fxSound().playFx(SoundEnum::POPUP_OPEN);
  BaseAnimation::start();
}

void AppearAnimation::centre() {
  if (layoutToCenter_ && box_ && target()) box_->centre(*target());
}

void AppearAnimation::onComplete() {
  // start() sets this again if the callback calls it.
  restarted_ = false;
  BaseAnimation::onComplete();
  underWay_ = restarted_;  // the callback may have begun the next run, from the same place
}

void AppearAnimation::resetTarget() {
  if (!box_ || !target()) return;
  target()->place(box_->x, box_->y);
  target()->scale(endScale_);
}

void AppearAnimation::dispose() {
  underWay_ = false;
  BaseAnimation::dispose();
}

}  // namespace quorbel
