#pragma once

#include <chrono>
#include <thread>

#include "device/Clock.h"
#include "device/EventLoop.h"
#include "device/Journal.h"

namespace quorbel {

// For how many real seconds tests and tools wait for something that has to come. When it comes sooner they go
// on at once, and on a busy machine it may come late.
constexpr double PATIENCE = 60;

// Lets servers and other threads answer until something has become true. Returns false when it never did, or
// when the game was killed meanwhile.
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

// Waits until whoever was asked has answered, and nothing more is on its way.
inline void letAnswer() { EventLoop::settle(PATIENCE); }

}  // namespace quorbel
