#pragma once

#include "duels/results/WinChampionScreen.h"
#include "tutorial/TutorialWinChampionScreenController.h"

namespace quorbel {

// A duel won in the tutorial, which says what is shown and how it goes on.
class WinChampionScreenCustomFTUE : public WinChampionScreen {
 public:
  static constexpr const char* NAME = MainScreens::TOLD_DUEL_WON;

 protected:
  void build() override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void onStateChange() override;

 private:
  std::shared_ptr<TutorialWinChampionScreenController> tutorial_;
};

}  // namespace quorbel
