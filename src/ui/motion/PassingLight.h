#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// A slanted light that passes over its owner every five seconds while both are on the stage, and the owner
// can be touched.
class PassingLight : public Sprite {
 public:
  void cover(double width, double height);  // it is seen only within this, less a small edge
  void dispose() override;

 protected:
  void build() override;

 private:
  void sweep();
  void rest();

  ImagePtr light_;
  std::shared_ptr<DelayedCall> beat_;
  double width_ = 0;
};

}  // namespace quorbel
