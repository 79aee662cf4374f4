#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Sends the player's profile to the server, or only whether he wants to be notified about duels.
class UpdatePlayerInfoCommand : public AbstractCommand {
 public:
  struct Bag {
    Callback<bool> callback;  // gets true when the server has taken it
    bool onlyNotifications = false;
    bool tellsPlayer = false;  // whether a popup says so when the server refuses the profile
  };
  void execute(const Bag& bag);

  static bool wasSent();  // whether the server has the profile as it is now
  static void wasSent(bool v);
  static bool isOwed();      // whether the server still lacks a change that was made on this device
  static void forgetOwed();  // for when somebody else begins to play, who has nothing to send
};

}  // namespace quorbel
