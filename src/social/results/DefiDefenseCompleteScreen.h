#pragma once

#include "core/TextsEnum.h"
#include "social/results/ChallengeFlight.h"
#include "social/results/DefiEndScreen.h"

namespace quorbel {

// The player has set a score; who will try to beat it? Nothing is won yet: the challenge flies off to the
// opponent, again and again.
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
