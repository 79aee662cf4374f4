#pragma once

#include "core/Core.h"

namespace quorbel {

// Base class of commands: objects that do one thing and are gone. Each has an execute() of its own with the
// parameters that it needs. A command that waits for an answer keeps itself alive by holding sharedOf(this)
// in the callback for that answer.
class AbstractCommand : public Core {
 public:
  void execute();  // logs that the command has no execute() of its own
};

}  // namespace quorbel
