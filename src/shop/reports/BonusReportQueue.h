#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "shop/reports/BonusReport.h"

namespace quorbel {

// Everything that the server hasn't acknowledged yet, in the order in which it happened. Each change is on
// disk when the call returns.
class BonusReportQueue {
 public:
  void load();
  bool save();  // false: there is no room

  BonusReportPtr addPurchase(const Value& record);  // none: there is no room
  BonusReportPtr addSpend(int type, int quantity);  // to be sent at once
  void keepSpend(int type, int quantity);           // to be sent later, together with others of its kind
  void remove(const BonusReports& reports);         // the server has acknowledged them
  void forgetSpends();                              // but those that live on a purchase which waits too

  const BonusReports& reports() const { return reports_; }
  bool hasPurchase(const std::string& transaction) const;
  bool hasPurchaseOf(int type) const;

 private:
  SORepository store_{SOEnum::PURCHASES_SO_NAME};
  BonusReports reports_;
};

}  // namespace quorbel
