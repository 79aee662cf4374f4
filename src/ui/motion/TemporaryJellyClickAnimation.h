#pragma once

#include "ui/motion/JellyClickAnimation.h"

namespace quorbel {

// Stands still until it is pressed, then breathes once. No start() is needed.
class TemporaryJellyClickAnimation : public JellyClickAnimation {
 public:
  using JellyClickAnimation::JellyClickAnimation;
  void advanceTime(double seconds) override;

 protected:
  void onPress() override;
};

}  // namespace quorbel
