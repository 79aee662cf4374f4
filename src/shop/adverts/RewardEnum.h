#pragma once

namespace quorbel {

// What a player gets for watching an advert.
struct RewardEnum {
  static constexpr int TYPE_MORE_QUESTIONS = 0, TYPE_SKIP_MISSION = 1, TYPE_SOS_JETON = 2, TYPE_SHOP_ADS = 3,
                       TYPE_DOUBLE_WIN = 4;
  // The limits are set for each group of types. The adverts watched are counted for each type on its own.
  static constexpr int GROUP_COMMON = 0, GROUP_DOUBLE_WIN = 1, GROUP_SHOP_ADS = 2;
};

}  // namespace quorbel
