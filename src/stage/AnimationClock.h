#pragma once

#include <memory>
#include <string>
#include <vector>

#include "device/Callback.h"
#include "stage/Animatable.h"

namespace quorbel {

class Tween;

// Calls back after some seconds of an AnimationClock, once or several times.
class DelayedCall : public Object, public Animatable {
 public:
  DelayedCall(Callback<> call, double seconds, int repeat = 1);  // repeat 0: for ever
  void advanceTime(double seconds) override;
  void cancel() { call_ = {}; }
  bool finished() const override { return !call_; }

 private:
  Callback<> call_;
  double delay_, passed_ = 0;
  int repeat_;
};

// Drives tweens, delayed calls and other animations. Its time stands still while the game is in the
// background. Animations may be added and removed while the clock advances. A clock can be added to another
// one, so that all animations of a screen can be stopped together.
class AnimationClock : public Object, public Animatable {
 public:
  void add(const std::shared_ptr<Animatable>& object);  // adding it twice changes nothing
  void remove(const Animatable* object);
  bool contains(const Animatable* object) const;
  void clear();
  void advanceTime(double seconds) override;

  std::shared_ptr<DelayedCall> delayCall(Callback<> call, double seconds, int repeat = 1);
  std::shared_ptr<Tween> tween(Object* target, double seconds, const std::string& easing = "linear");
  void play(const std::shared_ptr<Tween>& tween);  // one without duration jumps to its end at once
  void removeTweens(const Object* target);         // stops them where they are, without their callbacks

 private:
  std::vector<std::shared_ptr<Animatable>> objects_;
  int depth_ = 0;
};

using ClockPtr = std::shared_ptr<AnimationClock>;

}  // namespace quorbel
