#pragma once

#include "credits/gift/DailyRewardVO.h"

namespace quorbel {

// The gifts of each of the five days. During the tutorial they are credits only.
struct DailyGifts {
  static std::vector<PurchasePtr> ofDay(int day, bool inTutorial);  // 1 to 5
};

}  // namespace quorbel
