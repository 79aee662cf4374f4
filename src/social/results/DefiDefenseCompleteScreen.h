#pragma once

#include "core/TextsEnum.h"
#include "social/results/ChallengeFlight.h"
#include "social/results/DefiEndScreen.h"

namespace quorbel {

// Ends the player's game as a defender: he has set a score for an attacker to beat. Nothing is won yet; the
// screen shows how the challenge flies off to the opponent.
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
  void initializeContent() override;
  void opponent(const PlayerPtr& opponent) override;
  void rejoice() override;
  std::string description(const PlayerPtr& opponent) const override;

 private:
  std::shared_ptr<ChallengeFlight> flight_;
};

}  // namespace quorbel
