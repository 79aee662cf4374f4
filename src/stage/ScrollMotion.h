#pragma once

#include <cstdint>
#include <deque>

namespace quorbel {

// How fast a dragging finger moves, in points a millisecond. Positive is down.
class DragSpeed {
 public:
  void begin(double y, std::int64_t time);
  void sample(double y, std::int64_t time);
  double atRelease() const;  // from the last five samples, of which the newest counts most

 private:
  double y_ = 0, now_ = 0;
  std::int64_t time_ = 0;
  std::deque<double> before_;  // oldest first
};

// Where a list comes to rest after the finger has let it go, and after how long. Beyond its ends, 0 and
// `maximum`, it is slowed down much more.
struct Throw {
  double target, seconds;
  static constexpr double SLOWEST = 0.02;  // points a millisecond; below this speed the list stands still
  static Throw from(double position, double speed, double maximum);
};

}  // namespace quorbel
