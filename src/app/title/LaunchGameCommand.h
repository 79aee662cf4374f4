#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// The player has pressed "Jouer": leads, perhaps after an advert, to the tutorial, the sign-up or the map.
// Its Params hold the `launchCount`: below 2 when play is pressed for the first time since the start.
class LaunchGameCommand : public AbstractCommand {
 public:
  void execute(std::any data) override;

 private:
  void goOn();
};

}  // namespace quorbel
