#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// A slanted light that passes over its parent every five seconds, while both are on the stage and the parent
// can be touched.
class PassingLight : public Sprite {
 public:
  void cover(double width, double height);  // the light is only seen in this area, less a small edge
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
