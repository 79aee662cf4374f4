#include "shop/adverts/RewardingVO.h"

#include <cmath>

#include "device/Clock.h"

namespace quorbel {

bool RewardingVO::isAvailable() {
  if (_time == 0 || _count == 0) return true;
  // Nobody waits for the old date when the device's clock was set back.
  if (std::abs(double(Clock::wall()) - _time) <= _timeLimit) return _count < _countLimit;
  _time = _count = 0;
  return true;
}

void RewardingVO::complete() {
  if (_time == 0) _time = double(Clock::wall());
  ++_count;
}

void RewardingVO::fromObject(const Value& stored) {
  _time = stored["time"].number();
  _count = int(stored["count"].integer());
}

Value RewardingVO::toObject() const { return Value::Map{{"time", _time}, {"count", _count}}; }

}  // namespace quorbel
