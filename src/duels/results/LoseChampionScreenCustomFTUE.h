#pragma once

#include "duels/results/LoseChampionScreen.h"
#include "tutorial/TutorialLoseChampionScreenController.h"

namespace quorbel {

// The screen after a duel lost in the tutorial, which decides about the buttons. Another try costs nothing.
class LoseChampionScreenCustomFTUE : public LoseChampionScreen {
 public:
  static constexpr const char* NAME = MainScreens::TOLD_DUEL_LOST;

 protected:
  void build() override;
  void addButtons(Column& below) override;
  void appear() override;
  void onAppearCompleteHandler() override;
  void data(const Params& duel) override;
  void replayBtnClickHandler() override;

 private:
  void showWays();
  void fillHerPlace();

  std::shared_ptr<TutorialLoseChampionScreenController> tutorial_;
  Column* scene_ = nullptr;  // holds everything but the audience
};

}  // namespace quorbel
