#pragma once

#include <cstdint>
#include <deque>

namespace quorbel {

// How fast a dragging finger goes, in points a millisecond; positive is down.
class DragSpeed {
 public:
  void begin(double y, std::int64_t time);
  void sample(double y, std::int64_t time);
  double atRelease() const;  // the last five samples, the newest counting most

 private:
  double y_ = 0, now_ = 0;
  std::int64_t time_ = 0;
  std::deque<double> before_;  // oldest first
};

// Where a list comes to rest that is let go at a speed, and after how long. Beyond its ends (0 and the
// maximum) it is braked much harder.
struct Throw {
  double target, seconds;
  static constexpr double SLOWEST = 0.02;  // what is slower stands still
  static Throw from(double position, double speed, double maximum);
};

}  // namespace quorbel
