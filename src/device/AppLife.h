#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// Raises "activate" whenever the game comes to the front, "deactivate" when it leaves it, and "invoke" when
// one of its addresses is opened while it runs.
class AppLife : public EventDispatcher {
 public:
  static constexpr const char *ACTIVATE = "activate", *DEACTIVATE = "deactivate";
  static constexpr const char* INVOKE = "invoke";  // its data is the address, a string
  static AppLife& inst();
  static void leave();  // to the background
};

}  // namespace quorbel
