#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Opens a page of the web, a std::string, outside the game. The player is told when there is none: a build
// without a server has no pages.
class OpenPageCommand : public AbstractCommand {
 public:
  void execute(const std::string& address);
};

}  // namespace quorbel
