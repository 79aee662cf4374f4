#pragma once

#include "ui/motion/BaseAnimation.h"

namespace quorbel {

// Endless breathing: the target grows wider and lower, then narrower and higher, about its centre.
class JellyAnimation : public BaseAnimation {
 public:
  double animationSpeed = 3;  // radians a second

  void reset() override { clock_ = 0; }
  void start() override;
  void advanceTime(double seconds) override;

 protected:
  double breath(double phase) const;  // how wide the target is now, from 1 to 1.05

  double clock_ = 0;
};

}  // namespace quorbel
