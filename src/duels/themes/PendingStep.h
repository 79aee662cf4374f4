#pragma once

#include <functional>

#include "core/DelayCall.h"

namespace quorbel {

// Makes one call after a delay. It can be held up and resumed later, with another delay.
class PendingStep : public Object {
 public:
  void after(double milliseconds, std::function<void()> step);  // replaces a call that still waits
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
