#pragma once

#include <cstdint>

namespace quorbel {

// The game's only source of time, so that scripts and tests can control it.
class Clock {
 public:
  static std::int64_t wall();    // milliseconds since 1970
  static std::int64_t uptime();  // milliseconds since the program started, even while the device slept
  static double stopwatch();     // real seconds, also in scripts and tests: for measuring only
  static double workTime();      // seconds of processor time this thread has used, for measuring only
  static double processTime();   // the same for all threads together

  static void manual(std::int64_t wallStart);  // from now on time moves only by advance()
  static bool isManual();
  static void advance(std::int64_t milliseconds);
  static void setWall(std::int64_t milliseconds);  // for tests: the player changes the device's time
};

}  // namespace quorbel
