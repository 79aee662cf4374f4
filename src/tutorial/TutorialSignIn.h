#pragma once

#include <functional>

#include "device/EventDispatcher.h"

namespace quorbel {

// Asks the player to sign in before he plays the fourth champion's questions: until he has, a tap on one of
// the slots opens the sign-in popup.
class TutorialSignIn : public Object {
 public:
  // The level's controller sets these.
  std::function<void()> explain;               // has the guide say what an account is good for
  std::function<void()> open;                  // makes the slots playable
  std::function<void(const Event& tap)> play;  // plays the slot that was tapped

  void ask(const Event& tap);  // to be called for each tap on a slot

 private:
  void afterSignIn();
  void end(bool loggedIn);

  bool tapWaits_ = false;
};

}  // namespace quorbel
