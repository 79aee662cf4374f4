#pragma once

#include "levels/map/CorridorPlan.h"
#include "stage/Geometry.h"

namespace quorbel {

// Follows one finger that pulls the map's corridor, and decides at which page the corridor comes to rest when
// the finger lets go. Times are in seconds, places in points of the stage.
class FingerPull {
 public:
  // Points a second: a faster finger throws the corridor to the next page.
  static constexpr double GRAVITY_SPEED = 500;
  static constexpr double SHORTEST = 0.3;  // seconds: the corridor takes at least so long to come to rest

  void begin(Point at, double time, double scroll);
  double move(Point at, double time, const CorridorPlan& plan);  // the new scroll
  Point start() const { return start_; }

  struct Rest {
    int page;
    double seconds;  // until the corridor rests there
    bool tap;        // the finger hardly moved sideways
  };
  Rest end(Point at, double time, double scroll, int page, const CorridorPlan& plan) const;

 private:
  Point start_;
  double startScroll_ = 0, lastX_ = 0, lastTime_ = 0;
  // Where and when the finger first was faster than that, or else came down: it is timed from there.
  double thrownX_ = 0, thrownTime_ = 0;
  bool thrown_ = false;
};

}  // namespace quorbel
