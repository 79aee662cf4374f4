#pragma once

#include "stage/Sprite.h"
#include "tutorial/overlay/GuideOptions.h"

namespace quorbel {

// Shows the player where to look or to touch.
class BasePointer : public Sprite {
 public:
  static constexpr int T_CIRLE = 1;   // all but the target is dark
  static constexpr int T_FINGER = 2;  // a finger taps on the target
  static constexpr int T_SLIDER = 3;  // a finger slides along it, from right to left
};

}  // namespace quorbel
