#pragma once

namespace quorbel {

// The phases of the tutorial, one after another; those that code asks for have a name. Tables that go through
// many of them, like Lessons.cpp, have the numbers. Champions and slots are counted from 0.
struct Phase {
  // 0: the first question of champion 0, in DUO
  // 1: his second, in CARRÉ
  // 2: his third, in CASH
  // 3: his fourth; for the first time the player chooses how to answer
  static constexpr int COUNTDOWN = 4;      // the fifth question has to be answered in time
  static constexpr int LAST_QUESTION = 5;  // for champion 0
  static constexpr int FIRST_DUEL = 6;     // against him, until it is won
  // 7: back to the map, where the guide shows champion 1
  // 8: his slot 0, in DUO
  static constexpr int TOKENS = 9;  // the first one was won; his slot 1, in CARRÉ
  // 10: his next slot
  // 11: the others, until there are six tokens
  // 12: the guide shows that he can be challenged
  static constexpr int LOST_DUEL = 13;      // against him, whatever the player does
  static constexpr int BETTER_TOKENS = 14;  // what he lacked; back to the map
  // 15: slot 0 again, for a better token
  static constexpr int REMATCH = 16;  // until it is won; a single point is enough
  // 17: back to the map, where the guide shows champion 2
  // 18: what questions cost, and a gift of credits
  static constexpr int THEME_CHOICE = 19;  // champion 2, with a bonus for his duel
  // 20: back to the map, where the guide shows champion 3
  static constexpr int ACCOUNT = 21;  // before his questions
  static constexpr int HONOUR = 22;   // to be second in his duel
  // 23: champions 4 and 5, without the guide
  static constexpr int SUPER_CHAMPION = 24;
  static constexpr int FAREWELL = 25;  // in the corridor to the other levels
  // 26: the guide's last words
  // 27: complete
};

}  // namespace quorbel
