#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Tells the server the player's profile, or only whether duels may send notifications.
class UpdatePlayerInfoCommand : public AbstractCommand {
 public:
  struct Bag {
    Callback<bool> callback;  // hears whether it went through
    bool onlyNotifications = false;
  };
  void execute(std::any bag) override;

  static bool wasSent();  // the whole profile, at least once
};

}  // namespace quorbel
