#pragma once

#include <array>
#include <vector>

#include "levels/Playable.h"

namespace quorbel {

// What a level's page has to show of the player's progress.
struct LevelStatus {
  struct Champion {
    bool isLocked = true, completed = false;
    int status = Playable::NOT_YET;  // his duel
  };
  std::array<Champion, 6> champions;
  int superChampion = Playable::NOT_YET;  // the duel against him

  // With `beforeUnlock` the champion who was opened last still looks locked.
  static LevelStatus of(int position, bool beforeUnlock = false);
  // The slots that a champion shows, by their points: those played, and the next one.
  static std::vector<int> slots(int position, int championIndex);
  static int duelCost(int position, int championIndex);  // 6: the super champion. The first try is free
};

}  // namespace quorbel
