#pragma once

#include "duels/results/OutcomeScreen.h"
#include "duels/scores/CompareScoresScreen.h"

namespace quorbel {

// The score to beat, which the player has just set.
class DefiDefenseResultScreen : public OutcomeScreen {
 public:
  DefiDefenseResultScreen()
      : OutcomeScreen({"label_bravo", "", true, false, {{"openMultiplayerGame", true}}}) {}

 protected:
  void build() override;

 private:
  PlayerPtr opponent_;
  int playerThemeID_ = -1, opponentThemeID_ = -1, defiType_ = 0;
  std::vector<int> themeIDS_;
};

// The attacker's score beside the defender's. Only more points take the place.
class DefiAttackResultScreen : public CompareScoresScreen {
 protected:
  void build() override;
};

}  // namespace quorbel
