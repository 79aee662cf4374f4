#pragma once

#include "device/Window.h"

namespace quorbel {

// The phone's Back key, or Escape. It first ends typing. Otherwise it taps what a finger would: the cross of
// the uppermost popup, the place beside the open settings, or the arrow or button that leads back. When a
// finger can reach none of them nothing happens, except that the title screen leaves the game on Android.
class BackKey {
 public:
  static bool takes(const WindowEvent& event);  // false for any other event

 private:
  static void press();
};

}  // namespace quorbel
