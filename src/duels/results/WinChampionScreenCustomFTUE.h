#pragma once

#include "duels/results/WinChampionScreen.h"
#include "tutorial/TutorialWinChampionScreenController.h"

namespace quorbel {

// The screen after a duel won in the tutorial, which decides what is shown and what comes next.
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
