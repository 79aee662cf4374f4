#pragma once

#include "social/results/DefiEndScreen.h"
#include "ui/CostView.h"

namespace quorbel {

// Tells the player that he has lost his attack. The attack is reported to the server when he goes on. Instead
// he may tap "Revanche" and set the opponent a score to beat, unless this duel was a revenge itself.
class DefiAttackLoseScreen : public DefiEndScreen {
 public:
  static constexpr const char* NAME = "defiAttackLoseScreen";
  DefiAttackLoseScreen();

 protected:
  void build() override;
  void addButtons(Column& below) override;
  void returnHandler() override;

 private:
  void offerRevenge(bool v);
  void takeRevenge();

  std::shared_ptr<Button> revengeBtn_;
  std::shared_ptr<CostView> price_;  // at the upper corner of revengeBtn_
};

}  // namespace quorbel
