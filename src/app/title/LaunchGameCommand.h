#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Runs when the player has pressed "Jouer": leads, perhaps after an advert, to the tutorial,
// the sign-up or the map.
class LaunchGameCommand : public AbstractCommand {
 public:
  void execute(int launchCount);  // below 2: the first time since the game was started

 private:
  void goOn();
};

}  // namespace quorbel
