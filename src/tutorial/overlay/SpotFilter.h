#pragma once

#include "stage/Filter.h"
#include "stage/Geometry.h"

namespace quorbel {

// Cuts a hole into a dark layer. The hole closes from the size of the whole layer down to a spot, and opens
// again. It is a circle, or a pill if the spot is longer than high.
class SpotFilter {
 public:
  static constexpr double ANIMATION_SPEED = 0.03;  // the part of the way in each sixtieth of a second

  SpotFilter(double width, double height);            // of the layer, which begins at the stage's origin
  void spotSetup(const Rectangle& spot, double air);  // `air`: how far around the spot it is bright, too
  void start() {
    position_ = 0;
    direction_ = 1;
  }
  void reverse() {
    position_ = 1;
    direction_ = -1;
  }
  bool advance(double seconds);  // false once it is wide open again
  Filter filter() const;
  double position() const { return position_; }  // 1: closed around the spot

 private:
  struct Pill {
    Point centre;
    double squaredRadius;
    Point line = {};  // how long its middle line is, across and down; a circle has none
  };
  double width_, height_, side_;  // side_ is a power of two
  Pill all_, spot_;
  double position_ = 0, edge_ = 1;
  int direction_ = 0;
};

}  // namespace quorbel
