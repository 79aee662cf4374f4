#pragma once

#include "device/Value.h"

namespace quorbel {

// The credits that the player has, by where they come from. Free credits fill the gauge up to its maximum.
// The permanent and the temporary extension raise it; the larger one counts. Paid credits have no limit.
struct Energy {
  int free = 0, paid = 0, bonusPerm = 0, bonusTemp = 0;
  int localFreeMax = 0, localPermMax = 0, localTempMax = 0, localBonusMax = 0;
  int remoteFreeMax = 0;  // localFreeMax as the game's content sets it now

  int max() const { return localFreeMax + localBonusMax; }
  int totalFree() const { return free + bonusPerm + bonusTemp; }
  int total() const { return totalFree() + paid; }
  bool isFull() const { return totalFree() >= max(); }

  int addFree(int value);  // returns how many have found no room
  int spend(int value);    // returns how many of them were paid credits
  void setToMax();         // fills the gauge; if it holds more already, that stays
  // Takes over the sizes of the extensions. Credits in one that has ended stay until they are used up.
  void updateBonusMaxValues(int permMax, int tempMax);

  void fromObject(const Value& stored);  // an empty record gives a full gauge
  Value toObject() const;
};

}  // namespace quorbel
