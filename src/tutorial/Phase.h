#pragma once

namespace quorbel {

// The phases of the tutorial, in their order. Only those that code asks for have a name; tables that list
// many of them, like Lessons.cpp, use the numbers. Champions and slots are counted from 0.
struct Phase {
  // 0: the first question of champion 0, answered in DUO
  // 1: the second question, in CARRÉ
  // 2: the third question, in CASH
  // 3: the fourth question: for the first time the player chooses how to answer
  static constexpr int COUNTDOWN = 4;  // the fifth question: for the first time it has to be answered in time
  static constexpr int LAST_QUESTION = 5;  // the sixth question
  static constexpr int FIRST_DUEL = 6;     // against champion 0, until the player wins

  // 7: back on the map, the guide shows champion 1
  // 8: slot 0 of champion 1, answered in DUO
  static constexpr int TOKENS = 9;  // the player has won his first token; now slot 1, in CARRÉ
  // 10: slot 2
  // 11: the other slots, until the player has six tokens
  // 12: the guide shows that champion 1 can be challenged
  static constexpr int LOST_DUEL = 13;      // against champion 1: the player loses, whatever he does
  static constexpr int BETTER_TOKENS = 14;  // the guide says that he needs better tokens; back to the map
  // 15: slot 0 again, for a better token
  static constexpr int REMATCH = 16;  // against champion 1, until the player wins: a single point is enough

  // 17: back on the map, the guide shows champion 2
  // 18: the guide explains what questions cost, and gives the player credits
  static constexpr int THEME_CHOICE = 19;  // champion 2: the player learns to choose the themes of a duel

  // 20: back on the map, the guide shows champion 3
  static constexpr int ACCOUNT = 21;  // the player is asked to sign in before he plays champion 3's questions
  static constexpr int HONOUR = 22;   // champion 3: the player learns to let the champion begin a duel

  // 23: champions 4 and 5, without the guide
  static constexpr int SUPER_CHAMPION = 24;
  static constexpr int FAREWELL = 25;  // in the corridor to the other levels
  // 26: the guide's last words
  // 27: the tutorial is complete
};

}  // namespace quorbel
