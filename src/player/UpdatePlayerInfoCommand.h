#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Tells the server the player's profile, or only whether duels may send notifications.
class UpdatePlayerInfoCommand : public AbstractCommand {
 public:
  struct Bag {
    Callback<bool> callback;  // hears whether it went through
    bool onlyNotifications = false;
    bool tellsPlayer = false;  // when the server refuses the profile
  };
  void execute(const Bag& bag);

  static bool wasSent();  // the server knows the profile as it is now
  static void wasSent(bool v);
  static bool isOwed();      // something was changed here that the server hasn't taken yet
  static void forgetOwed();  // somebody else plays now, who has nothing to send
};

}  // namespace quorbel
