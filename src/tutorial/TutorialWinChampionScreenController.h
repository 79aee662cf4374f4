#pragma once

#include "tutorial/BaseTutorialViewController.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The tutorial on the screen after a won duel. Hook: onAppearCompleteHandler.
class TutorialWinChampionScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTCSTSC";  // the choice of themes has the same
  TutorialWinChampionScreenController() : BaseTutorialViewController(LessonPlace::WON_DUEL, REP_KEY) {}

  DisplayPtr textContainer, iconContainer;  // the congratulation; the reward
  std::shared_ptr<Button> returnBtn;
  std::function<void()> returnTouchHandler;
  void appear();  // shows or hides these parts as the phase wants

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct) override { returnTouchHandler(); }
};

}  // namespace quorbel
