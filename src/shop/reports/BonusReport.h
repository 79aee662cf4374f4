#pragma once

#include <memory>
#include <string>
#include <vector>

#include "device/Value.h"

namespace quorbel {

// One thing that the server must hear about the player's bonuses: a purchase, or a spend of something bought.
struct BonusReport {
  bool isPurchase = false;
  Value data;            // a purchase: its record, see PurchaseStatusNote; a spend: {type, quantity, id}
  bool wasSent = false;  // the server may know it already: it must not change any more

  int bonusType() const { return int((isPurchase ? data["vo"]["bonusType"] : data["type"]).integer()); }
  int count() const { return int((isPurchase ? data["vo"]["count"] : data["quantity"]).integer()); }
  std::string transaction() const { return data["purchaseInfo"]["original-transaction-id"].text(); }
};

using BonusReportPtr = std::shared_ptr<BonusReport>;
using BonusReports = std::vector<BonusReportPtr>;

}  // namespace quorbel
