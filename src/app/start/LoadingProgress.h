#pragma once

#include "stage/Stage.h"
#include "stage/Tween.h"

namespace quorbel {

// How much of the loading is shown as done. While nobody knows how long the loading takes, this creeps:
// each step closes a twentieth of what is left, in a twentieth of the expected time. Once the end is in
// sight, it runs there.
class LoadingProgress : public Object, public Animatable {
 public:
  static constexpr double LOADING_PERCENT = 0.05;

  LoadingProgress(double expectedSeconds, int frameRate, Callback<double> changed)
      : expected_(expectedSeconds), frameRate_(frameRate), changed_(std::move(changed)) {}

  void creep();
  void runToEnd(double seconds, const std::string& easing);  // replaces a run that isn't over
  bool arrived() const { return ratio_ >= 1; }
  void stop();
  void advanceTime(double seconds) override;

 private:
  void ratio(double v);
  void nextStep();

  double expected_;
  int frameRate_;
  Callback<double> changed_;
  double ratio_ = 0.01, target_ = 0, perFrame_ = 0;
  TweenPtr run_;
};

}  // namespace quorbel
