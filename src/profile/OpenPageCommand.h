#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Opens a web page outside the game. If the address is empty, as in builds without a server, or can't be
// opened, a popup tells the player.
class OpenPageCommand : public AbstractCommand {
 public:
  void execute(const std::string& address);
};

}  // namespace quorbel
