#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Turns notifications about duels on or off. The server sends them, so the setting only changes if the server
// agrees. Popups tell the player whether it does.
class SetDuelAlertsCommand : public AbstractCommand {
 public:
  void execute(bool wanted, Callback<> done);  // calls `done` when the setting is final, changed or not

 private:
  void onAnswer(bool agreed);

  bool wanted_ = false;
  Callback<> done_;
  bool wasSent_ = false;  // before this command the server knew the player's whole profile
};

}  // namespace quorbel
