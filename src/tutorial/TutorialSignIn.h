#pragma once

#include <functional>

#include "device/EventDispatcher.h"

namespace quorbel {

// The account that the fourth champion asks for: a tap on his slots opens the sign-in popup until the player
// has one.
class TutorialSignIn : public Object {
 public:
  // Of the level
  std::function<void()> explain;               // what an account is good for
  std::function<void()> open;                  // the slots can be played
  std::function<void(const Event& tap)> play;  // this one

  void ask(const Event& tap);

 private:
  void afterSignIn();
  void end(bool loggedIn);

  bool tapWaits_ = false;
};

}  // namespace quorbel
