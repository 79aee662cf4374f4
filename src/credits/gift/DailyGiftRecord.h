#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// What this device notes of the gifts of the day. The server tells of each day only once, and the game may
// end at any moment: still no gift is lost, and none is given twice.
class DailyGiftRecord {
 public:
  DailyGiftRecord();
  int owed();   // the day (1 to 5) of a gift that the server has told of and nobody has had; 0: none
  int given();  // the day of the latest gift that somebody has had
  int reached(const std::string& user, int otherwise);  // the day that this player's last gift was of

  void owe(int day, const std::string& user);
  void give(int day, const std::vector<PurchasePtr>& gifts);

 private:
  SORepository store_{SOEnum::DAILYRE_WARD_SO_NAME};
};

}  // namespace quorbel
