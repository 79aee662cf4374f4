#pragma once

#include "tutorial/BaseTutorialViewController.h"

namespace quorbel {

// The tutorial on the screen after a won question. The screen calls appearHandler() before anything else:
// that may begin the next phase, which decides what the screen shows.
class TutorialWinQuestionScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTWQSC";
  TutorialWinQuestionScreenController() : BaseTutorialViewController(LessonPlace::WON_QUESTION, REP_KEY) {}

  std::function<void()> returnToMap, nextQuestion;  // set by the screen
  bool appearHandler() { return inProgress() && teach("appearHandler"); }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct what) override { (what == LessonAct::NEXT_QUESTION ? nextQuestion : returnToMap)(); }
};

}  // namespace quorbel
