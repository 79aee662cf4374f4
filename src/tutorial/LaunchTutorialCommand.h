#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Runs when the player taps "Jouer" during the tutorial: takes him to where the present phase begins.
class LaunchTutorialCommand : public AbstractCommand {
 public:
  void execute();
};

}  // namespace quorbel
