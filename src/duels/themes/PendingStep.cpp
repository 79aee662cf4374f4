/*
 * Keeps one waiting call, which hold() stops and resume() starts again.
 */
#include "duels/themes/PendingStep.h"

namespace quorbel {

void PendingStep::after(double milliseconds, std::function<void()> step) {
  step_ = std::move(step);
  resume(milliseconds);
}

void PendingStep::resume(double milliseconds) {
  if (!step_) return;
  running_ = true;
  delay_->delay(milliseconds);
  delay_->delayClouser = {this, &PendingStep::run};
  delay_->start();
}

void PendingStep::run() {
  if (!running_) return;  // held at the last moment
  running_ = false;
  // step_ is emptied before the call, so the step may itself set the next one with after().
  const auto step = std::exchange(step_, nullptr);
  step();
}

}  // namespace quorbel
