/*
 * Lays a squash over the breathing. A press moves only the number downScale, by a tween that the
 * clock runs for itself, and advanceTime() multiplies it into the breath at every step. So a press
 * shows only while the animation is on the clock.
 */
#include "ui/motion/JellyClickAnimation.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double NARROWEST = -1.5;  // breathing begins there, without a jump
}

void JellyClickAnimation::build() {
  press_ = make<TouchPress>(Callback<>{this, [this] { onPress(); }},
                            Callback<>{this, &JellyClickAnimation::onRelease});
}

void JellyClickAnimation::init(DisplayObject* target, double time, const std::string& transition,
                               CompleteCallback completeCallback) {
  JellyAnimation::init(target, time, transition, std::move(completeCallback));
  press_->listenTo(target);
}

void JellyClickAnimation::squash(double to) {
  if (_tween) _tween->cancel();
  // _tween is free for this, since reset() in JellyAnimation makes none.
  _tween = Stage::current()->clock()->tween(this, _time, _transition);
  _tween->value([this] { return downScale; }, [this](double v) { downScale = v; }, to);
}

void JellyClickAnimation::onRelease() {
  squash(1);
  _tween->onComplete = {this, [this] {
                          if (press_->takeTap()) dispatchEvent(CLICK);
                        }};
}

void JellyClickAnimation::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  // When clock_ is 0 this is about 1.0001, as sin(-1.5) is about -0.997.
  const double across = breath(NARROWEST);
  object->scaleX(across * downScale * scale_);
  object->scaleY(1 / across * downScale * scale_);
  clock_ += seconds;
  if (layout_ == LAYOUT_NONE || !box_) return;
  if (layout_ == LAYOUT_WITH_SCALE)
    box_->centreScaled(*object, scale_);
  else
    box_->centre(*object);
}

void JellyClickAnimation::stop() {
  JellyAnimation::stop();
  // This comes first, or the tween could write downScale again after it is set to 1.
  if (_tween) _tween->cancel();
  downScale = 1;
  if (box_ && target()) box_->restore(*target());
}

void JellyClickAnimation::dispose() {
  stop();
  press_->listenTo(nullptr);
  JellyAnimation::dispose();
}

}  // namespace quorbel
