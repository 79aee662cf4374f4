#pragma once

#include <array>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Two rows of people before the stage, seen from behind, as wide as the screen; their feet are at its origin.
class Audience : public Sprite {
 public:
  static double tall();                        // in points of the stage
  void jump(double seconds, double strength);  // for joy, up to 1; the rows take turns

 protected:
  void build() override;

 private:
  std::array<ImagePtr, 2> rows_;
};

}  // namespace quorbel
