#pragma once

#include "tutorial/BaseTutorialViewController.h"
#include "tutorial/Phase.h"
#include "ui/buttons/Button.h"

namespace quorbel {

// The tutorial on the screen after a lost duel. It decides which buttons the player has. Hook:
// onAppearCompleteHandler, with the champion's {"name"}.
class TutorialLoseChampionScreenController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTLCSC";
  TutorialLoseChampionScreenController() : BaseTutorialViewController(LessonPlace::LOST_DUEL, REP_KEY) {}

  std::shared_ptr<Button> replayBtn, returnBtn;
  std::function<void()> returnToMap;  // set by the screen
  void appearHandler();               // shows the buttons of this phase; the screen has set its own before
  // Whether the player can play the duel again: then there is the button "Rejouer".
  bool canReplay() const { return phase() != Phase::BETTER_TOKENS; }

 protected:
  using BaseTutorialViewController::act;
  void act(LessonAct) override { returnToMap(); }
};

}  // namespace quorbel
