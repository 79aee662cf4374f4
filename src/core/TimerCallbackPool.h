#pragma once

#include <vector>

#include "stage/AnimationClock.h"

namespace quorbel {

// Calls many listeners once a period, each with the period in seconds. It is on its clock only while it has
// listeners. One that leaves is taken out at the next tick, also when it has come back in between.
class TimerCallbackPool : public Object, public Animatable {
 public:
  using Listener = Callback<double>;

  TimerCallbackPool(double period, ClockPtr clock) : period_(period), clock_(std::move(clock)) {}
  void add(Listener listener);
  void remove(Listener listener);
  void refresh();  // calls all with 0 seconds: the time that they show has leapt
  void advanceTime(double seconds) override;

 private:
  void call(double seconds);

  double period_, passed_ = 0;
  std::weak_ptr<AnimationClock> clock_;  // which keeps this while there are listeners
  std::vector<Listener> listeners_, leaving_;
};

}  // namespace quorbel
