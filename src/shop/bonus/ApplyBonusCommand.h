#pragma once

#include "core/AbstractModel.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Uses a duel bonus, one at a time: a held one is spent and celebrated, another one is offered for sale.
// Notes "ApplyDefiBonusStatusNote" tell how far it is.
class ApplyBonusCommand : public AbstractModel {
 public:
  static ApplyBonusCommand& inst();
  void execute(const PurchasePtr& vo, int count);  // so many are held

 protected:
  void build() override;

 private:
  void waitFor(const std::string& popup, int status);

  PurchasePtr vo_;  // of the use in progress
  std::string popup_;
  int status_ = 0;  // once that popup has gone
};

}  // namespace quorbel
