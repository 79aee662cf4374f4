#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Ends a game that cannot go on: its sounds stop, its pictures go, and the map returns with a message, the
// std::string handed over.
class ReturnToMapCommand : public AbstractCommand {
 public:
  void execute(std::any message) override;
};

}  // namespace quorbel
