#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Fetches the server's record of the player.
class GetPlayerInfoCommand : public AbstractCommand {
 public:
  void execute(const Callback<bool>& done = {});  // hears whether it came
};

}  // namespace quorbel
