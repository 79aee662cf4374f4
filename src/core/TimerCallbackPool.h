#pragma once

#include <vector>

#include "stage/AnimationClock.h"

namespace quorbel {

// Calls all its listeners once in each period, with the period's length in seconds. A listener that was
// removed is dropped at the next call, even if it has been added again meanwhile. The pool is on its clock
// only while it has listeners.
class TimerCallbackPool : public Object, public Animatable {
 public:
  using Listener = Callback<double>;

  TimerCallbackPool(double period, ClockPtr clock) : period_(period), clock_(std::move(clock)) {}
  void add(Listener listener);
  void remove(Listener listener);
  void refresh();  // calls all with 0 seconds, as the time that they show has changed suddenly
  void advanceTime(double seconds) override;

 private:
  void call(double seconds);

  double period_, passed_ = 0;
  std::weak_ptr<AnimationClock> clock_;  // weak, as the clock holds this pool
  std::vector<Listener> listeners_, leaving_;
};

}  // namespace quorbel
