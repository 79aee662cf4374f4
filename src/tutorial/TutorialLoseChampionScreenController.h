#pragma once

#include "tutorial/BaseTutorialViewController.h"
#include "tutorial/Phase.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The tutorial after a lost duel: which ways on there are. Hook: onAppearCompleteHandler, with the champion's
// {"name"}.
class TutorialLoseChampionScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTLCSC";
  TutorialLoseChampionScreenController() : BaseTutorialViewController(LessonPlace::LOST_DUEL, REP_KEY) {}

  std::shared_ptr<Button> replayBtn, returnBtn;
  std::function<void()> returnToMap;  // of the screen
  void appearHandler();               // after the screen's own appearance
  // Whether "Rejouer" answers; the screen asks when it arms its buttons.
  bool canReplay() const { return phase() != Phase::BETTER_TOKENS; }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct) override { returnToMap(); }
};

}  // namespace quorbel
