#include "device/Callback.h"

#include <cassert>

#include "device/Log.h"

namespace quorbel {

// In a constructor the owner can't be called back yet, and never will be.
void reportUncallable(const std::type_info& owner) {
  logLine(std::string("ERROR: a callback made in a constructor never comes, make it in build(): ") +
          owner.name());
  assert(!"callback made in a constructor");  // a player's game goes on
}

}  // namespace quorbel
