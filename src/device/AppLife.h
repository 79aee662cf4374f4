#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// Raises "activate" whenever the game comes to the front and "deactivate" when it leaves it.
class AppLife : public EventDispatcher {
 public:
  static constexpr const char *ACTIVATE = "activate", *DEACTIVATE = "deactivate";
  static AppLife& inst();
  static void leave();  // to the background
};

}  // namespace quorbel
