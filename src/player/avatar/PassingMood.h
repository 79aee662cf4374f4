#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "stage/AnimationClock.h"

namespace quorbel {

// Lets an avatar show a mood for a moment, before its face is calm again. Only drawn avatars do.
class PassingMood : public Object {
 public:
  explicit PassingMood(std::shared_ptr<UserAvatarIcon> face) : face_(std::move(face)) {}
  void show(Mood mood);
  void settle();  // makes the face calm at once
  // Blinks while the face is calm, unless nobody has touched the screen for a while.
  void blinkEvery(double seconds);

 private:
  void take(Mood mood, double seconds);
  void blink();

  std::shared_ptr<UserAvatarIcon> face_;
  std::shared_ptr<DelayedCall> calm_;  // ends the mood; null while the face is calm
};

}  // namespace quorbel
