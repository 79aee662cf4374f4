#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Ends a game that cannot go on: its sounds stop, its pictures make room for the map's, and the map returns
// with a message, the std::string handed over.
class ReturnToMapCommand : public AbstractCommand {
 public:
  void execute(std::any message) override;

 private:
  void showMap(const std::string& message);
};

}  // namespace quorbel
