#pragma once

#include "core/Game.h"
#include "core/SoundEnum.h"
#include "device/EventDispatcher.h"
#include "server/PurchaseVO.h"

namespace quorbel {

// Offers better tokens in the middle of a duel. It has no popup yet: the mode stays locked.
class SosJetonBuyFlow : public EventDispatcher {
 public:
  static SosJetonBuyFlow& inst() {
    static const auto flow = make<SosJetonBuyFlow>();
    return *flow;
  }
  bool inProgress() const { return false; }
  void execute(const PurchasePtr& /*product*/) { Game::fxSound().playFx(SoundEnum::CANNOT_DO_IT); }
};

}  // namespace quorbel
