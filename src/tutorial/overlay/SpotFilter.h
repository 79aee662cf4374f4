#pragma once

#include "stage/Filter.h"
#include "stage/Geometry.h"

namespace quorbel {

// A hole that closes from the whole of a layer down to a spot, and opens again. It is a circle, or a pill
// around what is longer than high.
class SpotFilter {
 public:
  static constexpr double ANIMATION_SPEED = 0.03;  // of the way, in a sixtieth of a second

  SpotFilter(double width, double height);            // of the layer, which lies at the stage's origin
  void spotSetup(const Rectangle& spot, double air);  // so much around it is bright too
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
    Point line = {};  // that it is drawn around
  };
  double width_, height_, side_;  // the last one is a power of two
  Pill all_, spot_;
  double position_ = 0, edge_ = 1;
  int direction_ = 0;
};

}  // namespace quorbel
