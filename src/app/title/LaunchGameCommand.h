#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// The player has pressed "Jouer": leads, perhaps after an advert, to the tutorial, the sign-up or the map.
class LaunchGameCommand : public AbstractCommand {
 public:
  void execute(int launchCount);  // below 2 when it is the first time since the start

 private:
  void goOn();
};

}  // namespace quorbel
