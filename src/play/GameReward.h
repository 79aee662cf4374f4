#pragma once

namespace quorbel {

// The credits of a won game. They are kept together with its result: when the game is killed before they are
// in the gauge, its next start pays them, and never twice.
struct GameReward {
  static void promise(int credits);  // before the result is recorded
  static void pay();                 // what was promised last
};

}  // namespace quorbel
