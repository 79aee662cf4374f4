#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// What this device remembers of the gifts of the day. The server tells of each new day only once, and the
// game may end at any moment: thanks to this record no gift is lost, and none is given twice.
class DailyGiftRecord {
 public:
  DailyGiftRecord();
  int owed();   // the day, 1 to 5, of a gift that has become due and wasn't given yet; 0: there is none
  int given();  // the day of the latest gift that was given
  int reached(const std::string& user, int otherwise);  // the day of this player's last gift, or `otherwise`

  // Whether the new day that the server tells this user of is one for the device, too: who is new has a new
  // day at once, even if somebody has had the day's gift here before. If it isn't, that is remembered.
  bool isNewHere(const std::string& user);
  void owe(int day, const std::string& user);
  void give(int day, const std::vector<PurchasePtr>& gifts);

 private:
  SORepository store_{SOEnum::DAILYRE_WARD_SO_NAME};
};

}  // namespace quorbel
