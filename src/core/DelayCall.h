#pragma once

#include "device/Timer.h"

namespace quorbel {

// Calls back once, after some milliseconds. When the game goes to the background the delay is interrupted,
// and it begins anew when the game comes back.
class DelayCall : public Object {
 public:
  explicit DelayCall(double delay) : timer_(make<Timer>(delay)) {}

  Callback<> delayClouser;  // read when the delay is over, so clearing it cancels the call

  double delay() const { return timer_->delay(); }
  void delay(double milliseconds) { timer_->delay(milliseconds); }
  void start();  // begins the delay, again if it runs already
  void reset();
  void stop();  // the delay begins anew when the game next comes to the front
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
