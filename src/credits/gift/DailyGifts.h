#pragma once

#include "credits/gift/DailyRewardVO.h"

namespace quorbel {

// What each of the five days brings. Who is still in the tutorial gets credits only.
struct DailyGifts {
  static std::vector<PurchasePtr> ofDay(int day, bool inTutorial);  // 1 to 5
};

}  // namespace quorbel
