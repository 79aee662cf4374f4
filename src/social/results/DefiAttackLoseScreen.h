#pragma once

#include "social/results/DefiEndScreen.h"
#include "ui/CostView.h"

namespace quorbel {

// The attack has failed. It is reported when the player goes on; "Revanche" sets the opponent a score to beat
// instead, unless this was somebody's revenge already.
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
  std::shared_ptr<CostView> price_;  // at its upper corner
};

}  // namespace quorbel
