#pragma once

#include <array>
#include <string>

#include "device/Value.h"
#include "device/contains.h"

namespace quorbel {

// The numbers by which the shop knows its groups (BG), kinds of bonus (BT) and kinds of product (PT).
struct BonusEnum {
  static constexpr int BGpromo = 0, BGcredits = 1, BGbonus = 2;
  static constexpr int BTcredits = 0, BTthemeChoose = 1, BTplayAfterChampion = 2, BTpermExtension = 3,
                       BTtempExtension = 4, BTopenNextLevel = 5, BTsosJeton = 6, COUNT = 7;
  static constexpr int PTdefault = 0, PTtimed = 1, PTad = 2;
  static constexpr int PLACE_SHOP = 0, PLACE_NON_SHOP = 1;
  static constexpr const char *extendedTemporarely = "temp_increased_limit",
                              *extendedPermanent = "perm_increased_limit";

  static int getBonusTypeInt(const Value& key);    // from the server's name for it
  static std::string getBonusName(int bonusType);  // empty if there is no such bonus
  // Whether the bonus enlarges the gauge of credits. Its count is then a size of the gauge, not a number of
  // bonuses.
  static bool isExtension(int bonusType) {
    return bonusType == BTpermExtension || bonusType == BTtempExtension;
  }
  // The bonuses that the server counts, too.
  static constexpr std::array<int, 3> SYNC{BTcredits, BTthemeChoose, BTplayAfterChampion};
  static bool isCounted(int bonusType) { return contains(SYNC, bonusType); }
};

}  // namespace quorbel
