#pragma once

#include "social/results/DefiEndScreen.h"

namespace quorbel {

struct MultiplayerAPIStatusNote;

// Tells the player that an attacker hasn't beaten his score and he keeps the armchair. If the attacker wants
// revenge, the player is asked about that before he returns to the map.
class DefiDefenseWinScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiDefenseWinScreen";
  DefiDefenseWinScreen();

 protected:
  void build() override;
  void addedToStageHandler() override;
  void onAppearCompleteHandler() override;
  void returnHandler() override;
  void opponent(const PlayerPtr& opponent) override;

 private:
  void onAnswer(int action);
  void onStarted(const MultiplayerAPIStatusNote& note);

  PlayerPtr opponent_;
  Value revenge_;  // the challenge with which the attacker wants revenge, or null
};

}  // namespace quorbel
