#pragma once

#include <limits>

#include "stage/Image.h"

namespace quorbel {

// An image of which only what lies within a circle is seen; all of it until there is one. Its edge isn't
// smooth: something like a ring should lie over it.
class RoundImage : public Image {
 public:
  using Image::Image;
  void circle(Point centre, double radius) {
    centre_ = centre;
    radius_ = radius;
  }  // in its own space

  void render(Painter& painter) override;

 private:
  Point centre_;
  double radius_ = std::numeric_limits<double>::infinity();
};

}  // namespace quorbel
