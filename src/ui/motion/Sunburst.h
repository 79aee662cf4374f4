#pragma once

#include "stage/Sprite.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// Rays behind what was won: two wheels of light that open and turn against each other, ever slower, until
// only one is left, at rest. Its origin is its middle, and it takes no room.
class Sunburst : public Sprite {
 public:
  explicit Sunburst(double size) : size_(size) {}
  void shine();
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void turn(double way);  // 0: about to open; 1: at rest

  double size_;
  ImagePtr wheels_[2];
  TweenPtr turning_;
};

}  // namespace quorbel
