#pragma once

#include <memory>
#include <string>
#include <vector>

#include "device/Value.h"

namespace quorbel {

// A report for the server: the player has bought bonuses, or used some that he had bought.
struct BonusReport {
  bool isPurchase = false;
  Value data;            // the record of a PurchaseStatusNote, or {type, quantity, id} of used bonuses
  bool wasSent = false;  // the server may know it already, so it must not change any more

  int bonusType() const { return int((isPurchase ? data["vo"]["bonusType"] : data["type"]).integer()); }
  int count() const { return int((isPurchase ? data["vo"]["count"] : data["quantity"]).integer()); }
  std::string transaction() const { return data["purchaseInfo"]["original-transaction-id"].text(); }
};

using BonusReportPtr = std::shared_ptr<BonusReport>;
using BonusReports = std::vector<BonusReportPtr>;

}  // namespace quorbel
