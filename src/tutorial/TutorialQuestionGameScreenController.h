#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the question screen.
class TutorialQuestionGameScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTQSC";
  TutorialQuestionGameScreenController() : BaseTutorialViewController(LessonPlace::QUESTION, REP_KEY) {}

  SpritePtr container;  // the screen's display
  int gameType = 0;

  bool needShowLogo() const { return false; }
  void topBarUpdateVisibility() {}
  std::string getDefaultState() const { return "SHOW_QUESTION_BAR_AND_CHOOSE"; }
  std::string getStateAfterShowQuestionBar() const { return "SHOW_CHOOSE_ANSWER"; }
  void showChooseAnswerCompleteHandler() {}
  bool canChageState() const { return gameType != 0; }
  bool canShowShopPopup() const { return true; }
  bool chooseAnswerEnable() const { return true; }
};

}  // namespace quorbel
