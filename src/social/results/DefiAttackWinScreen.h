#pragma once

#include "core/TextsEnum.h"
#include "social/results/DefiEndScreen.h"

namespace quorbel {

// Tells the player that he has won his attack and taken the opponent's armchair.
class DefiAttackWinScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiAttackWinScreen";
  DefiAttackWinScreen()
      : DefiEndScreen({.title = "label_victoire",
                       .chairState = Chair::STATE_GOLD,
                       .playerSits = true,
                       .text = TextsEnum::DEFI_ATTACK_WIN}) {}
};

}  // namespace quorbel
