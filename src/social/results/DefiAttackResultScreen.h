#pragma once

#include "duels/scores/CompareScoresScreen.h"
#include "social/results/AddFriend.h"
#include "ui/TouchHint.h"

namespace quorbel {

// Both scores of a duel between players. The player's is known; the opponent's counts up to it, and perhaps
// beyond. Shown to the attacker after his game and to the defender when he reads how an attack has ended. A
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
  Value revenge_;  // null: none is asked for
};

}  // namespace quorbel
