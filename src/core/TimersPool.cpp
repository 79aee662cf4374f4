#include "core/TimersPool.h"

#include "stage/Stage.h"

namespace quorbel {

TimersPool& TimersPool::inst() {
  static TimersPool pool;
  return pool;
}

TimerCallbackPool& TimersPool::getTimer(double period) {
  auto& pool = pools_[period];
  if (!pool) pool = make<TimerCallbackPool>(period, Stage::current()->clock());
  return *pool;
}

TimerVO& TimersPool::getTimerVO(const std::string& id, const std::string& defaultValue) {
  return timers_.try_emplace(id, defaultValue).first->second;
}

}  // namespace quorbel
