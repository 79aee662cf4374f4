#pragma once

#include "device/Value.h"

namespace quorbel {

// The credits in the gauge, by where they came from. Free ones fill up to a maximum, which the extensions
// raise: the larger of the two counts. Paid ones have no limit.
struct Energy {
  int free = 0, paid = 0, bonusPerm = 0, bonusTemp = 0;
  int localFreeMax = 0, localPermMax = 0, localTempMax = 0, localBonusMax = 0;
  int remoteFreeMax = 0;  // as the content says now

  int max() const { return localFreeMax + localBonusMax; }
  int totalFree() const { return free + bonusPerm + bonusTemp; }
  int total() const { return totalFree() + paid; }
  bool isFull() const { return totalFree() >= max(); }

  int addFree(int value);  // returns how many have found no room
  int spend(int value);    // returns how many of them were paid credits
  void setToMax();         // more than that stays
  // With the sizes of the extensions held. One that has ended lets its credits be used up.
  void updateBonusMaxValues(int permMax, int tempMax);

  void fromObject(const Value& stored);  // without a record: a full gauge
  Value toObject() const;
};

}  // namespace quorbel
