#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the map: what it shows when the tutorial opens it, the way back, what else may come up
// there, and the farewell. Hooks: onAppearCompleteHandler, closeLevelCompleteHandler.
class TutorialMapScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMSC";
  static constexpr int S_BEFOR_APPEAR = 1;
  TutorialMapScreenController() : BaseTutorialViewController(LessonPlace::MAP, REP_KEY) {}

  // Of the map
  std::function<int()> levelState = [] { return 0; };          // 0 corridor, 1 champions, 2 one of them
  std::function<void(int state, int phase)> forceToState;      // of the first level
  std::function<std::optional<Rectangle>()> selectedChampion;  // its place
  std::function<void()> checkLevel;                            // the level's own controller may speak
  std::function<void()> holdCorridor, startAutoSlideToNextLevel;
  std::function<void(bool shown)> showBackButton;

  void setupView(int moment);  // S_BEFOR_APPEAR, or nothing happens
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
