#pragma once

#include <string>

#include "server/PurchaseVO.h"

namespace quorbel {

// The names that the audience measurement has for the pages of the shop.
class ShopStatistics {
 public:
  // `method` is "accueil", "selection", "paiement", "validation" or "echec". If there is an item, its own
  // group counts instead of `bonusGroup`.
  static std::string tag(const std::string& method, int bonusGroup, const PurchasePtr& item = nullptr);
  static void sendFor(const std::string& method, int bonusGroup, const PurchasePtr& item = nullptr,
                      const std::string& orderNumber = "");
};

}  // namespace quorbel
