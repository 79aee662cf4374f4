#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Ends a game that can't go on: removes its pictures and returns to the map, which shows the message.
class ReturnToMapCommand : public AbstractCommand {
 public:
  void execute(const std::string& message);
};

}  // namespace quorbel
