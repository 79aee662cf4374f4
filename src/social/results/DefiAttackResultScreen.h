#pragma once

#include "duels/scores/CompareScoresScreen.h"
#include "social/results/AddFriend.h"
#include "ui/TouchHint.h"

namespace quorbel {

// Compares the scores of a duel between players: the opponent's score counts up beside the player's. The
// attacker sees this screen after his game, the defender when he looks how an attack on him has ended. A
// touch leads on.
class DefiAttackResultScreen : public CompareScoresScreen {
 public:
  static constexpr const char* NAME = "defiAttackResultScreen";

 protected:
  void build() override;
  void initializeContent() override;
  void updateVisibility() override;
  void onAppearCompleteHandler() override;
  void onTouch(const Touch& touch) override;
  bool playerWins() const override { return won_; }
  void goOn() override;
  void onHideCompleteHandler() override;

 private:
  void data(const Params& duel);
  void finishAttack();

  std::shared_ptr<AddFriend> addFriend_;
  std::shared_ptr<TouchHint> hint_;
  int defiType_ = 0, rewardChairs_ = 0, rewardCoins_ = 0;
  bool won_ = false;
  Value revenge_;  // the challenge with which the opponent wants revenge, or null
};

}  // namespace quorbel
