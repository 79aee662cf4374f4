#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Whether duels may send notifications: the server sends them, so it must agree. Without it all stays as it
// was. The player sees how it goes.
class SetDuelAlertsCommand : public AbstractCommand {
 public:
  struct Bag {
    bool wanted;
    Callback<> done;  // the setting counts
  };
  void execute(std::any bag) override;

 private:
  void onAnswer(bool agreed);

  Bag bag_;
  bool wasSent_ = false;  // the profile
};

}  // namespace quorbel
