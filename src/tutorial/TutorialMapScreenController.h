#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the map. The screen hands over what the tutorial may move.
class TutorialMapScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMSC";
  TutorialMapScreenController() : BaseTutorialViewController(LessonPlace::MAP, REP_KEY) {}

  SpritePtr mapChampion, btnBack,
      frontContainer;  // the level shown; the way back; what stands before the corridor
  std::function<void()> startAutoSlideToNextLevel;
  std::function<void(int state, int phase)> forceToState;  // of the level shown

  bool canUnlockAllOpendLevels() const { return true; }
  bool canSendScreenTagFromAddedToStageHandler() const { return true; }
  bool canUpdateOnSyncStatusNote() const { return true; }
  void checkForAdditionalPopups(bool /*openNextLevel*/) {}
  void checkForShowButton() {}  // the way back, by the state of the level shown
  void setupView(int /*value*/) {}
};

}  // namespace quorbel
