#pragma once

#include <array>
#include <vector>

#include "levels/Playable.h"

namespace quorbel {

// What a level's page has to show of the player's progress.
struct LevelStatus {
  struct Champion {
    bool isLocked = true, completed = false;
    int status = Playable::NOT_YET;  // whether his duel can be played
  };
  std::array<Champion, 6> champions;
  int superChampion = Playable::NOT_YET;  // whether the duel against him can be played

  // With `beforeUnlock` the champion who was unlocked last still looks locked.
  static LevelStatus of(int position, bool beforeUnlock = false);
  // The points of the slots that a champion shows: those played, and the next one.
  static std::vector<int> slots(int position, int championIndex);
  // What the duel costs in credits; the first try is free. Index 6 is the super champion.
  static int duelCost(int position, int championIndex);
};

}  // namespace quorbel
