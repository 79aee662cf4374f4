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
  if (_light) _light->removeFromParent(true);
  BaseAnimation::init(target, time, transition, std::move(completeCallback));
  _light = picture(_textureName);
  _light->alpha(0.5);
  _light->touchable(false);
  show(0, _viewPort.width, 0, 1);
}

void BlinkAnimation::start() {
  auto* container = dynamic_cast<Sprite*>(target());
  if (!container) return;
  _clock = 0;
  container->addChild(_light);
  BaseAnimation::start();
}

void BlinkAnimation::startWithDelay(double delay) {
  _wait = delay;
  show(0, 0, 0, 0);
  start();
}

void BlinkAnimation::stop() {
  BaseAnimation::stop();
  if (_light) _light->removeFromParent();
}

void BlinkAnimation::show(double left, double width, double u, double uRight) {
  _width = std::max(width, 0.0);
  u = std::min(u, 1.0);
  _light->place(_viewPort.x + left, _viewPort.y);
  _light->box(_width, _viewPort.height);
  _light->window({u, 0, std::min(uRight, 1.0) - u, 1});
}

// The clock takes the same step each frame, times a speed that swells and falls: the light begins slowly,
// shoots to the middle and slows down again as it leaves.
void BlinkAnimation::advanceTime(double seconds) {
  if (!target()) return;
  if (_wait > 0) {
    _wait -= seconds;
    return;
  }
  const double done = _clock / _time, all = _viewPort.width;
  if (done <= CROSSES) {
    const double p = 1.5 * done;
    show(0, all * p, 0, p);
    if (p > 0.15) _speed = std::min(_speed * 1.65, FAST);
  } else if (done <= LEAVES) {
    const double p = 1.5 * (done - 0.3);
    show(all * p, lerp(_width, all * 0.5, p), p, 0.5 + p);
    if (_speed > CALM) _speed /= 1.3;
  } else {
    const double p = 0.5 + 1.5 * (done - LEAVES);
    show(all * p, all * (1 - p), p, 1);
    if (_speed > CALM) _speed /= 1.2;
  }
  if (_clock >= _time) {
    _speed = SLOW;
    _clock = 0;
    _wait = _pause;
  } else {
    _clock += STEP * _speed;
  }
}

}  // namespace quorbel
