#pragma once

#include "device/EventDispatcher.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Offers better tokens in the middle of a duel. The catalogue has none, so the question screen never asks.
class SosJetonBuyFlow : public EventDispatcher {
 public:
  static SosJetonBuyFlow& inst() {
    static const auto flow = make<SosJetonBuyFlow>();
    return *flow;
  }
  bool inProgress() const { return false; }
  void execute(const PurchasePtr& /*product*/) {}
};

}  // namespace quorbel
