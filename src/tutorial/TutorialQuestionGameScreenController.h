#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the question screen. It decides in which order the parts of the screen come in, and when
// the countdown begins. Hooks: appearCompleteHandler, afterShowTopBarHandler, afterShowQuestionBarHandler,
// showChooseAnswerHandler, showCashHandler, showUIHandler.
class TutorialQuestionGameScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTQSC";
  TutorialQuestionGameScreenController() : BaseTutorialViewController(LessonPlace::QUESTION, REP_KEY) {}

  // The screen sets these.
  int gameType = 0;
  std::function<Rectangle()> countdownPlace = [] { return Rectangle{}; }, tokensPlace = countdownPlace;
  std::function<void(int phase)> updateTopBar = [](int) {};
  std::function<bool()> tokensAreHidden = [] { return false; };

  bool needShowLogo() const;
  void topBarUpdateVisibility();
  std::string getDefaultState() const;  // the QSStatesEnum that brings the question in
  std::string getStateAfterShowQuestionBar() const;
  void showChooseAnswerCompleteHandler();
  bool canChageState() const;  // whether the screen goes on to the game's next question
  bool canShowShopPopup() const { return Tutorial::isComplete(); }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  bool holds(LessonCondition) const override;
  std::optional<Rectangle> placeOf(LessonTarget target) const override;
};

}  // namespace quorbel
