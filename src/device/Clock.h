#pragma once

#include <cstdint>

namespace quorbel {

// Every time in the game comes from here, so that scripts and tests can step it.
class Clock {
 public:
  static std::int64_t wall();    // milliseconds since 1970
  static std::int64_t uptime();  // milliseconds since the program started, also those the device slept
  static double stopwatch();     // real seconds, for measuring only: never stepped
  static double workTime();      // seconds of processor time this thread has used, for measuring only
  static double processTime();   // the same, of all threads together

  static void manual(std::int64_t wallStart);  // from now on time moves only by advance()
  static bool isManual();
  static void advance(std::int64_t milliseconds);
  static void setWall(std::int64_t milliseconds);  // the player turns the device's clock
};

}  // namespace quorbel
