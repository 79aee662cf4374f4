#pragma once

#include <map>

#include "duels/missions/MissionProgressVO.h"
#include "server/SyncResult.h"

namespace quorbel {

// What the player has achieved on every mission met so far, by its place on the map: the position of its
// level and the index of its champion.
class MissionsProgress {
 public:
  MissionProgressPtr of(int missionId, int position, int championIndex);  // a new one where there is none
  SyncResult takeBetter(const Value& list);  // of each value the larger one counts
  void replace(const Value& list);
  void clear() { records_.clear(); }
  Value toArray() const;
  // Not after every change: while the game is away, `fails` counts one more for the time being.
  static void updateCanSkip(MissionProgressVO& progress);

 private:
  std::map<std::pair<int, int>, MissionProgressPtr> records_;
};

}  // namespace quorbel
