#pragma once

#include "ui/motion/JellyClickAnimation.h"

namespace quorbel {

// Makes its target a button that stands still until it is pressed, and then breathes once. It needs no
// start().
class TemporaryJellyClickAnimation : public JellyClickAnimation {
 public:
  using JellyClickAnimation::JellyClickAnimation;
  void advanceTime(double seconds) override;

 protected:
  void onPress() override;
};

}  // namespace quorbel
