#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial after a won question. The screen asks it before anything else, so that it shows the phase to
// which the answer has led.
class TutorialWinQuestionScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTWQSC";
  TutorialWinQuestionScreenController() : BaseTutorialViewController(LessonPlace::WON_QUESTION, REP_KEY) {}

  std::function<void()> returnToMap, nextQuestion;  // of the screen
  bool appearHandler() { return inProgress() && teach("appearHandler"); }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override { (what == LessonAct::NEXT_QUESTION ? nextQuestion : returnToMap)(); }
};

}  // namespace quorbel
