#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the map. It decides what the map shows when the tutorial opens it, whether there is a
// button that leads back, and when promotions and gifts may come up. The guide says farewell here. Hooks:
// onAppearCompleteHandler, closeLevelCompleteHandler.
class TutorialMapScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMSC";
  static constexpr int S_BEFOR_APPEAR = 1;
  TutorialMapScreenController() : BaseTutorialViewController(LessonPlace::MAP, REP_KEY) {}

  // The map sets these.
  std::function<int()> levelState = [] { return 0; };  // it shows: 0 the corridor, 1 champions, 2 one of them
  std::function<void(int state, int phase)> forceToState;      // opens the first level in this levelState()
  std::function<std::optional<Rectangle>()> selectedChampion;  // his place on the stage
  std::function<void()> checkLevel;  // lets the open level begin a lesson of its own
  std::function<void()> holdCorridor, startAutoSlideToNextLevel;
  std::function<void(bool shown)> showBackButton;

  void setupView(int moment);  // does nothing unless `moment` is S_BEFOR_APPEAR
  void checkForAdditionalPopups();
  void checkForShowButton();
  bool canUnlockAllOpendLevels() const;
  bool canUpdateOnSyncStatusNote() const {
    return Tutorial::isComplete() || Tutorial::instance().canUpdateMapScreenOnSyncStatusNote();
  }
  bool canSendScreenTagFromAddedToStageHandler();  // for the audience measurement

 protected:
  void build() override;
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  bool holds(LessonCondition) const override { return levelState() == 0; }
  std::optional<Rectangle> placeOf(LessonTarget target) const override;

 private:
  void checkGift();

  bool firstDisplay_ = true, slid_ = false;
};

}  // namespace quorbel
