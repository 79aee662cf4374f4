#pragma once

#include "core/AbstractModel.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Uses a duel bonus that the player has tapped: spends and celebrates it if he holds one, otherwise offers it
// for sale. Only one use runs at a time. An ApplyDefiBonusStatusNote tells when it starts and when it ends.
class ApplyBonusCommand : public AbstractModel {
 public:
  static ApplyBonusCommand& inst();
  void execute(const PurchasePtr& vo, int count);  // `count`: how many the player holds

 protected:
  void build() override;

 private:
  void waitFor(const std::string& popup, int status);

  PurchasePtr vo_;     // the bonus that is being used, if any
  std::string popup_;  // the use ends when this popup has closed
  int status_ = 0;     // what the note tells then
};

}  // namespace quorbel
