#pragma once

#include "core/AbstractCommand.h"
#include "core/NavigationNotes.h"

namespace quorbel {

// Takes the player to where the tutorial goes on: with the tutorial complete, to the map.
class LaunchTutorialCommand : public AbstractCommand {
 public:
  void execute(std::any /*data*/) override { sendNotification(ShowScreenNote("MapScreen")); }
};

}  // namespace quorbel
