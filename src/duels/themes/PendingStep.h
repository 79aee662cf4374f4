#pragma once

#include <functional>

#include "core/DelayCall.h"

namespace quorbel {

// The one thing that happens next, after a while. It can be held and goes on later, with a delay of its own.
class PendingStep : public Object {
 public:
  void after(double milliseconds, std::function<void()> step);  // in place of the one that waits
  void hold() {
    delay_->reset();
    running_ = false;
  }
  void resume(double milliseconds);
  void resume() { resume(delay_->delay()); }  // the whole delay again
  void forget() {
    hold();
    step_ = nullptr;
  }

 private:
  void run();

  std::shared_ptr<DelayCall> delay_ = make<DelayCall>(1);
  std::function<void()> step_;
  bool running_ = false;
};

}  // namespace quorbel
