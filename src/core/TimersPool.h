#pragma once

#include <map>
#include <memory>
#include <string>

#include "core/TimerCallbackPool.h"
#include "core/TimerVO.h"

namespace quorbel {

// The periodic calls and the remaining times that the whole game shares.
class TimersPool {
 public:
  static TimersPool& inst();
  TimerCallbackPool& getTimer(double period);  // seconds
  TimerVO& getTimerVO(const std::string& id, const std::string& defaultValue);

 private:
  std::map<double, std::shared_ptr<TimerCallbackPool>> pools_;
  std::map<std::string, TimerVO> timers_;
};

}  // namespace quorbel
