#include "ui/motion/ClickAnimation.h"

namespace quorbel {

void ClickAnimation::build() {
  _press = make<TouchPress>(Callback<>{this, [this] { squash(0.9 * _scale); }},
                            Callback<>{this, [this] { squash(_scale); }});
}

void ClickAnimation::init(DisplayObject* target, double time, const std::string& transition,
                          CompleteCallback completeCallback) {
  BaseAnimation::init(target, time, transition, std::move(completeCallback));
  _press->listenTo(target);
}

void ClickAnimation::squash(double to) {
  if (!target()) return;
  if (!_underWay || !_box) _box.emplace(*target());
  _underWay = true;
  reset();
  _tween->scale(to);
  _tween->onUpdate = {this, &ClickAnimation::centre};
  start();
}

void ClickAnimation::centre() {
  if (!target()) return;
  _useScaleForLayout ? _box->centreScaled(*target(), _scale) : _box->centre(*target());
}

void ClickAnimation::onComplete() {
  if (_press->down()) return;
  _underWay = false;
  if (_press->takeTap()) dispatchEvent(CLICK);
}

void ClickAnimation::stop() {
  BaseAnimation::stop();
  if (_underWay && target()) _box->restore(*target());
  _underWay = false;
}

void ClickAnimation::dispose() {
  _press->enabled = false;
  _press->listenTo(nullptr);
  BaseAnimation::dispose();
}

}  // namespace quorbel
