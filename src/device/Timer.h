#pragma once

#include <cstdint>

#include "device/Callback.h"

namespace quorbel {

// Calls back after a delay in milliseconds, once or several times. It also runs while the game is in the
// background. When the device has slept through several delays, the timer calls back only once.
class Timer : public Object {
 public:
  Timer(double delay, int repeat = 1) : delay_(delay), repeat_(repeat) {}  // repeat 0: for ever
  ~Timer() override;

  Callback<> onTimer;     // each time the delay has passed
  Callback<> onComplete;  // after the last repetition

  void start();
  void stop();   // start() then goes on with the repetitions that are left, but with a whole delay
  void reset();  // stops, and counts the repetitions from the beginning again
  bool running() const { return running_; }
  double delay() const { return delay_; }
  void delay(double milliseconds);

  static void fireDue();  // called by the event loop

 private:
  void fire();

  double delay_;
  int repeat_;
  int count_ = 0;
  bool running_ = false;
  std::int64_t due_ = 0;
};

}  // namespace quorbel
