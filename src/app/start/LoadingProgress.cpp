#include "app/start/LoadingProgress.h"

namespace quorbel {

void LoadingProgress::ratio(double v) {
  ratio_ = v;
  changed_(v);
}

void LoadingProgress::creep() {
  nextStep();
  Stage::current()->clock()->add(std::static_pointer_cast<LoadingProgress>(shared_from_this()));
}

void LoadingProgress::nextStep() {
  const double distance = (1 - ratio_) * LOADING_PERCENT;
  target_ = ratio_ + distance;
  perFrame_ = distance / (expected_ * LOADING_PERCENT) / frameRate_;
}

void LoadingProgress::advanceTime(double /*seconds*/) {
  if (ratio_ + perFrame_ < target_) return ratio(ratio_ + perFrame_);
  ratio(target_);
  nextStep();
}

void LoadingProgress::runToEnd(double seconds, const std::string& easing) {
  stop();
  run_ = Stage::current()->clock()->tween(this, seconds, easing);
  run_->value([this] { return ratio_; }, [this](double v) { ratio(v); }, 1);
}

void LoadingProgress::stop() {
  Stage::current()->clock()->remove(this);
  if (run_) run_->cancel();
}

}  // namespace quorbel
