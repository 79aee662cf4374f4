#pragma once

#include "core/MainScreens.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/OutcomeScreen.h"
#include "ui/CostView.h"

namespace quorbel {

// The champion keeps the seat, and "Rejouer" with its price invites to another try. After a super champion
// the way into the next level is offered too.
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
  void arrangeWays();  // after buttons have come or gone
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
