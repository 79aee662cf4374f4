#pragma once

#include "device/Window.h"

namespace quorbel {

// The system's key that leads back, or Escape. It first ends the typing, then taps what a finger would: the
// uppermost popup's cross, the place beside the open settings, the arrow or button that leads back. Where a
// finger finds none of them nothing happens.
class BackKey {
 public:
  static bool takes(const WindowEvent& event);  // false: it is another key, or none

 private:
  static void press();
};

}  // namespace quorbel
