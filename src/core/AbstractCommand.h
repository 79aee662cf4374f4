#pragma once

#include "core/Core.h"

namespace quorbel {

// Base of one-shot commands. Each has an execute() of its own, which takes what it needs. One that waits for
// an answer keeps itself alive by holding sharedOf(this) in the callback it waits for.
class AbstractCommand : public Core {
 public:
  void execute();  // of a command without its own: says so in the log
};

}  // namespace quorbel
