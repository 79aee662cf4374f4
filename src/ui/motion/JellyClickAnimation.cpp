#include "ui/motion/JellyClickAnimation.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double NARROWEST = -1.5;  // breathing begins there, without a jump
}

void JellyClickAnimation::build() {
  _press = make<TouchPress>(Callback<>{this, [this] { onPress(); }},
                            Callback<>{this, &JellyClickAnimation::onRelease});
}

void JellyClickAnimation::init(DisplayObject* target, double time, const std::string& transition,
                               CompleteCallback completeCallback) {
  JellyAnimation::init(target, time, transition, std::move(completeCallback));
  _press->listenTo(target);
}

void JellyClickAnimation::squash(double to) {
  if (_tween) _tween->cancel();
  _tween = make<Tween>(this, _time, _transition);
  _tween->value([this] { return downScale; }, [this](double v) { downScale = v; }, to);
  Stage::current()->clock()->add(_tween);
}

void JellyClickAnimation::onRelease() {
  squash(1);
  _tween->onComplete = {this, [this] {
                          if (_press->takeTap()) dispatchEvent(CLICK);
                        }};
}

void JellyClickAnimation::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  const double across = breath(NARROWEST);
  object->scaleX(across * downScale * _scale);
  object->scaleY(1 / across * downScale * _scale);
  _clock += seconds;
  if (_layout == LAYOUT_NONE || !_box) return;
  _layout == LAYOUT_WITH_SCALE ? _box->centreScaled(*object, _scale) : _box->centre(*object);
}

void JellyClickAnimation::stop() {
  JellyAnimation::stop();
  if (_tween) _tween->cancel();
  downScale = 1;
  if (_box && target()) _box->restore(*target());
}

void JellyClickAnimation::dispose() {
  stop();
  _press->listenTo(nullptr);
  JellyAnimation::dispose();
}

}  // namespace quorbel
