#pragma once

#include "ui/motion/AppearAnimation.h"

namespace quorbel {

// An AppearAnimation for something that is already there: from its own size to another, without a sound.
class ScaleAnimation : public AppearAnimation {
 public:
  explicit ScaleAnimation(double endScale = 1, bool layoutToCenter = true, double startScale = 1)
      : AppearAnimation(endScale, layoutToCenter) {
    startScale_ = startScale;
  }
};

}  // namespace quorbel
