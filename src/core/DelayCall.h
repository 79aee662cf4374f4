#pragma once

#include "device/Timer.h"

namespace quorbel {

// Calls once after some milliseconds. In the background it stands still; back in front it counts its whole
// delay anew.
class DelayCall : public Object {
 public:
  explicit DelayCall(double delay) : timer_(make<Timer>(delay)) {}

  Callback<> delayClouser;  // looked up at the last moment: clearing it cancels the call

  double delay() const { return timer_->delay(); }
  void delay(double milliseconds) { timer_->delay(milliseconds); }
  void start();  // again: from the beginning
  void reset();
  void stop();  // until the game next comes to the front
  void dispose();

 protected:
  void build() override;

 private:
  void onActivate();
  void onDeactivate();
  void onTimer();

  std::shared_ptr<Timer> timer_;
  bool armed_ = false;
};

}  // namespace quorbel
