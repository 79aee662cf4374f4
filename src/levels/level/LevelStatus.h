#pragma once

#include <array>
#include <vector>

namespace quorbel {

// What a level's page has to show of the player's progress. A status is the playability answer of
// LevelSystem: 1 means that the duel waits for the player.
struct LevelStatus {
  struct Champion {
    bool isLocked = true, completed = false;
    int status = 0;
  };
  std::array<Champion, 6> champions;
  int superChampion = 0;

  // With `beforeUnlock` the champion who was opened last still looks locked.
  static LevelStatus of(int position, bool beforeUnlock = false);
  // The slots that a champion shows, by their points: those played, and the next one.
  static std::vector<int> slots(int position, int championIndex);
  static int duelCost(int position, int championIndex);  // 6: the super champion. The first try is free
};

}  // namespace quorbel
