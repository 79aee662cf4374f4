#pragma once

#include "core/Core.h"

namespace quorbel {

// Base of one-shot commands. A command that waits for an answer keeps itself alive by holding sharedOf(this)
// in the callback it waits for.
class AbstractCommand : public Core {
 public:
  virtual void execute(std::any data);
};

}  // namespace quorbel
