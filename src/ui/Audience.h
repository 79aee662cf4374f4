#pragma once

#include <array>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The studio's audience: two rows of people seen from behind, as wide as the screen. The origin is at their
// lower edge.
class Audience : public Sprite {
 public:
  static double tall();  // in points
  // Shows them jumping for joy, one row after the other, `seconds` after they began. `strength` goes up to 1.
  void jump(double seconds, double strength);

 protected:
  void build() override;

 private:
  std::array<ImagePtr, 2> rows_;
};

}  // namespace quorbel
