#pragma once

namespace quorbel {

// The phases of the tutorial that code asks for, named after what is taught or played in them. Tables that go
// through many of them, like Lessons.cpp, have the numbers.
struct Phase {
  static constexpr int COUNTDOWN = 4;      // the fifth question has to be answered in time
  static constexpr int LAST_QUESTION = 5;  // for the first champion
  static constexpr int FIRST_DUEL = 6;
  static constexpr int TOKENS = 9;          // the first one was won from the second champion
  static constexpr int LOST_DUEL = 13;      // whatever the player does
  static constexpr int BETTER_TOKENS = 14;  // what he lacked
  static constexpr int REMATCH = 16;
  static constexpr int THEME_CHOICE = 19;
  static constexpr int ACCOUNT = 21;
  static constexpr int HONOUR = 22;  // to be second
  static constexpr int SUPER_CHAMPION = 24;
  static constexpr int FAREWELL = 25;
};

}  // namespace quorbel
