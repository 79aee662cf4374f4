#pragma once

#include "core/Notification.h"
#include "device/Value.h"

namespace quorbel {

// Tells whether the player counts as logged in through the social network.
struct ServiceFBNote : Notification {
  static constexpr const char* NAME = "ServiceFBNote";
  explicit ServiceFBNote(Value state) : Notification(NAME, state), inited(state["inited"].boolean()) {}
  bool inited;
};

// A login has ended, whether it has succeeded or not. What had to wait for it can go on.
struct LoginEndedNote : Notification {
  static constexpr const char* NAME = "LoginEndedNote";
  LoginEndedNote() : Notification(NAME) {}
};

}  // namespace quorbel
