#include "ui/motion/AppearAnimation.h"

#include "core/Game.h"

namespace quorbel {

void AppearAnimation::start() {
  if (!target()) return;
  if (!_underWay || !_box) _box.emplace(*target());
  _underWay = _restarted = true;
  target()->scale(_startScale);
  centre();
  _tween->scale(_endScale);
  _tween->onUpdate = {this, &AppearAnimation::centre};
  if (_needSounds) Game::fxSound().playFx("shortpop");
  BaseAnimation::start();
}

void AppearAnimation::centre() {
  if (_layoutToCenter && _box && target()) _box->centre(*target());
}

void AppearAnimation::onComplete() {
  _restarted = false;
  BaseAnimation::onComplete();
  _underWay = _restarted;  // the callback may have begun the next run, from the same place
}

void AppearAnimation::resetTarget() {
  if (!_box || !target()) return;
  target()->place(_box->x, _box->y);
  target()->scale(_endScale);
}

void AppearAnimation::dispose() {
  _underWay = false;
  BaseAnimation::dispose();
}

}  // namespace quorbel
