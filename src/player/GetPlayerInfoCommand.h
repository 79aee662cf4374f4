#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Fetches the server's record of the player. Data: none, or a Callback<bool> that hears whether it came.
class GetPlayerInfoCommand : public AbstractCommand {
 public:
  void execute(std::any callback) override;
};

}  // namespace quorbel
