#include "ui/motion/ZoomAmination.h"

#include <cmath>

namespace quorbel {

void ZoomAmination::start() {
  if (!target()) return;
  _active = true;
  _stopping = false;
  _clock = 0;
  if (!_box) _box.emplace(*target());
  BaseAnimation::start();
}

void ZoomAmination::stop() {
  _stopping = running();
  _active = false;
}

void ZoomAmination::reset() {
  BaseAnimation::stop();
  _active = _stopping = false;
  _clock = 0;
  if (!_box || !target()) return;
  target()->scale(_startScale);
  _box->centre(*target());
}

void ZoomAmination::dispose() {
  BaseAnimation::stop();
  BaseAnimation::dispose();
}

void ZoomAmination::advanceTime(double seconds) {
  auto* object = target();
  if (!object) return;
  object->scale(_startScale + _power * std::sin(3 * _clock));
  _clock += seconds;
  if (_stopping && std::abs(object->scaleX() - _startScale) <= 0.01) return reset();
  _box->centre(*object);
}

}  // namespace quorbel
