#pragma once

#include <cstdint>

#include "device/Callback.h"

namespace quorbel {

// A platform timer in milliseconds. It runs in the background too and fires late, once, after a long sleep.
class Timer : public Object {
 public:
  Timer(double delay, int repeat = 1) : delay_(delay), repeat_(repeat) {}  // repeat 0: for ever
  ~Timer() override;

  Callback<> onTimer;     // each time the delay has passed
  Callback<> onComplete;  // after the last repetition

  void start();
  void stop();   // pauses the count of repetitions; the delay starts whole again
  void reset();  // stops and forgets the repetitions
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
