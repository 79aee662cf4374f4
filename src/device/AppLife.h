#pragma once

#include "device/EventDispatcher.h"

namespace quorbel {

// Raises "activate" when the game comes to the front, "deactivate" when it goes to the background, and
// "invoke" when somebody opens a link to the game while it runs.
class AppLife : public EventDispatcher {
 public:
  static constexpr const char *ACTIVATE = "activate", *DEACTIVATE = "deactivate";
  static constexpr const char* INVOKE = "invoke";  // the event's data is the link, a string
  static AppLife& inst();
  static void leave();  // puts the game into the background
};

}  // namespace quorbel
