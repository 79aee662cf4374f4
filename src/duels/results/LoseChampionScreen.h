#pragma once

#include "core/MainScreens.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/OutcomeScreen.h"
#include "ui/CostView.h"

namespace quorbel {

// The screen after a lost duel: the champion keeps the seat. "Rejouer" lets the player try again, at a price.
// After a duel against a super champion he can also buy his way into the next level.
class LoseChampionScreen : public OutcomeScreen {
 public:
  static constexpr const char* NAME = MainScreens::DUEL_LOST;
  LoseChampionScreen() : OutcomeScreen({.title = "label_defaite"}) {}

 protected:
  void build() override;
  void fill(Column& content) override;
  void addButtons(Column& below) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  std::string tag() const override;
  virtual void data(const Params& duel);
  void arrangeWays();  // places the buttons, after some have appeared or gone
  virtual void replayBtnClickHandler();

  std::shared_ptr<SeatedPlayer> seat_;
  std::shared_ptr<ButtonBig> _replayBtn;
  std::shared_ptr<Button> _returnBtn;
  std::shared_ptr<CostView> _costV;
  std::string championName_;

 private:
  int gameType_ = 0;
  TextFieldPtr text_;
};

}  // namespace quorbel
