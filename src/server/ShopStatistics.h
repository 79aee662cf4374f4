#pragma once

#include <string>

#include "server/PurchaseVO.h"

namespace quorbel {

// The pages of the shop as the audience measurement knows them.
class ShopStatistics {
 public:
  // method: "accueil", "selection", "paiement", "validation" or "echec". An item counts more than the group.
  static std::string tag(const std::string& method, int bonusGroup, const PurchasePtr& item = nullptr);
  static void sendFor(const std::string& method, int bonusGroup, const PurchasePtr& item = nullptr,
                      const std::string& orderNumber = "");
};

}  // namespace quorbel
