#pragma once

namespace quorbel {

// Whether the player can play a duel, or a question for one of a champion's slots.
struct Playable {
  static constexpr int NOT_YET = 0;
  static constexpr int NOW = 1;
  static constexpr int DONE = -1;       // the duel is won, or all slots of the champion are full
  static constexpr int SLOT_FULL = -2;  // this slot is full, but another of the champion's isn't
};

}  // namespace quorbel
