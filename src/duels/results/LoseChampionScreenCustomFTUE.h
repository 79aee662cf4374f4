#pragma once

#include "duels/results/LoseChampionScreen.h"
#include "tutorial/TutorialLoseChampionScreenController.h"

namespace quorbel {

// A duel lost in the tutorial, which says what ways on there are. Another try costs nothing.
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
  Column* scene_ = nullptr;  // all but the crowd
};

}  // namespace quorbel
