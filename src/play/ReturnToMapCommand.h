#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Ends a game that cannot go on: its sounds stop, its pictures go, and the map returns with a message.
class ReturnToMapCommand : public AbstractCommand {
 public:
  void execute(const std::string& message);
};

}  // namespace quorbel
