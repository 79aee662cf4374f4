#pragma once

#include "levels/map/CorridorPlan.h"
#include "stage/Geometry.h"

namespace quorbel {

// One finger on the corridor: where it pulls it, and where the corridor comes to rest when it lets go. Times
// are in seconds, places in points of the stage.
class FingerPull {
 public:
  static constexpr double GRAVITY_SPEED = 500;  // points a second; what is faster is thrown, one page far
  static constexpr double SHORTEST = 0.3;       // seconds until the corridor rests

  void begin(Point at, double time, double scroll);
  double move(Point at, double time, const CorridorPlan& plan);  // the new scroll
  Point start() const { return start_; }

  struct Rest {
    int page;
    double seconds;  // until it is there
    bool tap;        // the finger hardly moved sideways
  };
  Rest end(Point at, double time, double scroll, int page, const CorridorPlan& plan) const;

 private:
  Point start_;
  double startScroll_ = 0, lastX_ = 0, lastTime_ = 0;
  double thrownX_ = 0, thrownTime_ = 0;  // from where the speed counts: where the finger first was fast
  bool thrown_ = false;
};

}  // namespace quorbel
