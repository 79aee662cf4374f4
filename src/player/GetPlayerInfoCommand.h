#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Fetches the server's record of the player. `done` gets true when the record has arrived.
class GetPlayerInfoCommand : public AbstractCommand {
 public:
  void execute(const Callback<bool>& done = {});
};

}  // namespace quorbel
