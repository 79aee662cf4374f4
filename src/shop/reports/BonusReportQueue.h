#pragma once

#include "core/SOEnum.h"
#include "core/SORepository.h"
#include "shop/reports/BonusReport.h"

namespace quorbel {

// Everything that the server hasn't acknowledged yet, in the order in which it happened. Each change is on
// disk when the call returns.
class BonusReportQueue {
 public:
  static constexpr const char *RECEIPTS = "receipts", *SPENDS = "spends";  // as it is kept
  static std::string newId();
  static Value newSpend(int type, int quantity);

  void load();
  bool save();  // false: there is no room
  void fromValue(const Value& stored);
  Value toValue() const;

  BonusReportPtr addPurchase(const Value& record);  // none: there is no room
  BonusReportPtr addSpend(int type, int quantity);  // to be sent at once
  void keepSpend(int type, int quantity);           // to be sent later, together with others of its kind
  void remove(const BonusReports& reports);         // the server has acknowledged them

  const BonusReports& reports() const { return reports_; }
  const Value& lastSpend() const { return lastSpend_; }  // as it came: {type, quantity, id}
  bool hasPurchase(const std::string& transaction) const;
  bool hasPurchaseOf(int type) const;

 private:
  SORepository store_{SOEnum::PURCHASES_SO_NAME};
  BonusReports reports_;
  Value lastSpend_;
};

}  // namespace quorbel
