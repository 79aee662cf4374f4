/*
 * Shrinks the target to nine tenths while it is pressed and lets it spring back on release, with a
 * new tween but the same box for both.
 */
#include "ui/motion/ClickAnimation.h"

namespace quorbel {

void ClickAnimation::build() {
  press_ = make<TouchPress>(Callback<>{this, [this] { squash(0.9 * scale_); }},
                            Callback<>{this, [this] { squash(scale_); }});
}

void ClickAnimation::init(DisplayObject* target, double time, const std::string& transition,
                          CompleteCallback completeCallback) {
  BaseAnimation::init(target, time, transition, std::move(completeCallback));
  press_->listenTo(target);
}

void ClickAnimation::squash(double to) {
  if (!target()) return;
  // Measured only at rest. A press during the spring back keeps the box, or the squashed size
  // would pass for the natural one.
  if (!underWay_ || !box_) box_.emplace(*target());
  underWay_ = true;
  reset();
  _tween->scale(to);
  _tween->onUpdate = {this, &ClickAnimation::centre};
  start();
}

void ClickAnimation::centre() {
  if (!target()) return;
  if (useScaleForLayout_)
    box_->centreScaled(*target(), scale_);
  else
    box_->centre(*target());
}

void ClickAnimation::onComplete() {
  // Still pressed: underWay_ stays set, so the release finds the same box.
  if (press_->down()) return;
  underWay_ = false;
  if (press_->takeTap()) dispatchEvent(CLICK);
}

void ClickAnimation::stop() {
  BaseAnimation::stop();
  if (underWay_ && target()) box_->restore(*target());
  underWay_ = false;
}

void ClickAnimation::dispose() {
  press_->enabled = false;
  press_->listenTo(nullptr);
  // This calls stop() above, which puts the target back while box_ is still there.
  BaseAnimation::dispose();
}

}  // namespace quorbel
