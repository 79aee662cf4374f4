#pragma once

#include <map>

#include "duels/missions/MissionProgressVO.h"
#include "server/SyncResult.h"

namespace quorbel {

// What the player has achieved on every mission that he has met, by the position of the level and the index
// of the champion.
class MissionsProgress {
 public:
  MissionProgressPtr of(int missionId, int position, int championIndex);  // makes a new one if there is none
  SyncResult takeBetter(const Value& list);  // keeps the better of each two values
  void replace(const Value& list);
  void clear() { records_.clear(); }
  Value toArray() const;
  // Sets `canSkip` by the number of failures. This must not happen while the game is in the background,
  // because `fails` is one too high then.
  static void updateCanSkip(MissionProgressVO& progress);

 private:
  std::map<std::pair<int, int>, MissionProgressPtr> records_;
};

}  // namespace quorbel
