#pragma once

#include "core/TextsEnum.h"
#include "social/results/DefiEndScreen.h"

namespace quorbel {

// Tells the player that an attacker has beaten his score and taken his armchair.
class DefiDefenseLoseScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiDefenseLoseScreen";
  DefiDefenseLoseScreen()
      : DefiEndScreen({.title = "label_defaite",
                       .chairState = Chair::STATE_SILVER,
                       .playerSits = false,
                       .text = TextsEnum::DEFI_DEFENSE_LOSE}) {}
};

}  // namespace quorbel
