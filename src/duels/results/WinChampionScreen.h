#pragma once

#include "core/MainScreens.h"
#include "duels/SeatedPlayer.h"
#include "duels/results/OutcomeScreen.h"
#include "duels/results/PrizeStrip.h"
#include "duels/results/WinChampionScreenModel.h"
#include "ui/AnimatedCounterTextField.h"

namespace quorbel {

// The screen after a won duel: the player has the champion's seat, and credits that an advert can double.
class WinChampionScreen : public OutcomeScreen {
 public:
  static constexpr const char* NAME = MainScreens::DUEL_WON;
  WinChampionScreen() : OutcomeScreen({.title = "label_victoire", .isVictory = true}) {}

 protected:
  void build() override;
  void fill(Column& content) override;
  void addButtons(Column& below) override;
  void returnHandler() override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  std::string tag() const override { return _viewModel->look().tag; }
  virtual void onStateChange();
  void arrangeWays();  // places the buttons, after some have appeared or gone

  std::shared_ptr<WinChampionScreenModel> _viewModel = make<WinChampionScreenModel>();
  std::shared_ptr<SeatedPlayer> seat_;
  TextFieldPtr _creditsTF;
  std::shared_ptr<AnimatedCounterTextField> _countText;
  std::shared_ptr<PrizeStrip> reward_;
  std::shared_ptr<Button> _returnBtn, _adButton;
  ImagePtr _adIcon;
};

}  // namespace quorbel
