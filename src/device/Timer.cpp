#include "device/Timer.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "device/Clock.h"
#include "device/EventLoop.h"

namespace quorbel {

namespace {

// In the order they were started, so that timers due together fire in that order.
std::vector<Timer*>& runningTimers() {
  static auto& timers = *new std::vector<Timer*>;  // outlives whatever holds a timer until the program ends
  return timers;
}

}  // namespace

Timer::~Timer() { stop(); }

void Timer::start() {
  if (running_) return;
  running_ = true;
  due_ = Clock::uptime() + std::int64_t(std::llround(std::max(delay_, 0.0)));
  runningTimers().push_back(this);
}

void Timer::stop() {
  running_ = false;
  std::erase(runningTimers(), this);
}

void Timer::reset() {
  stop();
  count_ = 0;
}

void Timer::delay(double milliseconds) {
  delay_ = milliseconds;
  if (running_) {
    stop();
    start();
  }
}

void Timer::fire() {
  auto self = shared_from_this();  // a handler may drop the timer
  ++count_;
  const bool last = repeat_ > 0 && count_ >= repeat_;
  stop();
  if (!last) start();
  onTimer();
  if (last) onComplete();
}

void Timer::fireDue() {
  const auto now = Clock::uptime();
  std::vector<std::weak_ptr<Object>> due;
  for (auto* timer : runningTimers()) {
    if (timer->due_ <= now) due.push_back(timer->weak_from_this());
  }
  for (const auto& entry : due) {
    auto timer = std::static_pointer_cast<Timer>(entry.lock());
    if (timer && timer->running_ && timer->due_ <= now) EventLoop::guarded([&] { timer->fire(); });
  }
}

}  // namespace quorbel
