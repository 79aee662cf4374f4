#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Whether duels may send notifications: the server sends them, so it must agree. Without it all stays as it
// was. The player sees how it goes.
class SetDuelAlertsCommand : public AbstractCommand {
 public:
  void execute(bool wanted, Callback<> done);  // done: the setting counts

 private:
  void onAnswer(bool agreed);

  bool wanted_ = false;
  Callback<> done_;
  bool wasSent_ = false;  // the profile
};

}  // namespace quorbel
