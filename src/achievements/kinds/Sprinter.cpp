#include "achievements/kinds/Sprinter.h"

#include "achievements/AchEnum.h"
#include "device/Clock.h"

namespace quorbel {

void Sprinter::operation(const std::string& name, const Value& argument) {
  if (isObtained(0)) return;
  if (name == AchOperation::INC) {
    _value += argument.number();
    times_.push_back(Clock::wall());
  }
  if (name == AchOperation::RESET) {
    _value = 0;
    times_.clear();
  }
}

// Old answers drop out, and those from before the clock was set back.
bool Sprinter::check() {
  if (isObtained(0)) return false;
  std::erase_if(
      times_, [now = Clock::wall(), this](std::int64_t time) { return time > now || now - time > period_; });
  _value = double(times_.size());
  return Achievement::check();
}

Value Sprinter::toObject() const {
  Value::List times(times_.begin(), times_.end());
  return toObjectWith("times", times);
}

void Sprinter::fillFromObject(const Value& stored) {
  Achievement::fillFromObject(stored);
  times_.clear();
  for (const auto& time : stored["times"].list()) times_.push_back(time.integer());
}

}  // namespace quorbel
