#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// "Jouer" while the tutorial is in progress: takes the player to where its present phase begins.
class LaunchTutorialCommand : public AbstractCommand {
 public:
  void execute();
};

}  // namespace quorbel
