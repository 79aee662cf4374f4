#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the question screen: in which order its parts come in, and when the countdown begins.
// Hooks: appearCompleteHandler, afterShowTopBarHandler, afterShowQuestionBarHandler, showChooseAnswerHandler,
// showCashHandler, showUIHandler.
class TutorialQuestionGameScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTQSC";
  TutorialQuestionGameScreenController() : BaseTutorialViewController(LessonPlace::QUESTION, REP_KEY) {}

  // Of the screen
  int gameType = 0;
  std::function<Rectangle()> countdownPlace = [] { return Rectangle{}; }, tokensPlace = countdownPlace;
  std::function<void(int phase)> updateTopBar = [](int) {};
  std::function<bool()> tokensAreHidden = [] { return false; };

  bool needShowLogo() const;
  void topBarUpdateVisibility();
  std::string getDefaultState() const;  // a QSStatesEnum: of the first question
  std::string getStateAfterShowQuestionBar() const;
  void showChooseAnswerCompleteHandler();
  bool canChageState() const;  // further questions go straight to their first state
  bool canShowShopPopup() const { return Tutorial::isComplete(); }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  bool holds(LessonCondition) const override;
  std::optional<Rectangle> placeOf(LessonTarget target) const override;
};

}  // namespace quorbel
