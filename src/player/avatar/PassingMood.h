#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// A face shows how it takes something, and is calm again after a moment. Only drawn ones do.
class PassingMood : public Object {
 public:
  explicit PassingMood(std::shared_ptr<UserAvatarIcon> face) : face_(std::move(face)) {}
  void show(Mood mood);
  void settle();                    // at once
  void blinkEvery(double seconds);  // while it is calm and somebody is there

 private:
  void take(Mood mood, double seconds);
  void blink();

  std::shared_ptr<UserAvatarIcon> face_;
  std::shared_ptr<DelayedCall> calm_;  // while it isn't
};

}  // namespace quorbel
