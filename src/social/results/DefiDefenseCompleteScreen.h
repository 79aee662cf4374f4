#pragma once

#include "core/TextsEnum.h"
#include "social/results/DefiEndScreen.h"

namespace quorbel {

// The player has set a score; who will try to beat it?
class DefiDefenseCompleteScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiDefenseCompleteScreen";
  DefiDefenseCompleteScreen()
      : DefiEndScreen({.title = "label_bravo",
                       .chairState = Chair::STATE_SILVER,
                       .playerSits = true,
                       .text = TextsEnum::DEFI_DEFENSE_COMPLETE,
                       .hasReward = false}) {}

 protected:
  std::string description(const PlayerPtr& opponent) const override;
};

}  // namespace quorbel
