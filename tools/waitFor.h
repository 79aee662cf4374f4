#pragma once

#include <chrono>
#include <thread>

#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/Journal.h"

namespace quorbel {

// Real seconds that tests and tools wait for something that has to come. They cost nothing when it comes, and
// on a busy machine it may come late.
constexpr double PATIENCE = 60;

// Lets servers and other threads answer until something has become true. False: it never did, or
// the game was killed meanwhile.
template <class Condition>
bool waitFor(Condition&& reached) {
  const double until = Clock::stopwatch() + PATIENCE;
  while (!reached()) {
    if (Clock::stopwatch() > until || Journal::hasEnded()) return false;
    EventLoop::guarded(EventLoop::turn);
    std::this_thread::sleep_for(std::chrono::milliseconds(1));
  }
  return true;
}

// Until whoever was asked has answered, and nothing more is on its way.
inline void letAnswer() { EventLoop::settle(PATIENCE); }

}  // namespace quorbel
