#pragma once

#include <memory>
#include <vector>

#include "tutorial/BaseTutorialViewController.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The tutorial on the page of a level. It may take the page's own handlers off its icons and put them back,
// phase by phase.
class TutorialMapChampionController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMCSC";
  TutorialMapChampionController() : BaseTutorialViewController(LessonPlace::LEVEL, REP_KEY) {}

  using Handler = EventDispatcher::Listener;
  Sprite* mapChampion = nullptr;
  Handler championClickHandler, lockedChampionClickHandler, superChampionClickHandler, questionClickHandler;
  std::vector<std::shared_ptr<BaseButton>> champions, questions;
  std::shared_ptr<BaseButton> superChampionIcon;

  int getSelectChampionIndex() const { return 0; }  // when the page is forced to show one
  void handleListenersOnAppearComplete() {}
  void removeListenersFromChampions() {}
  void removeListenersFromQuestions() {}
};

}  // namespace quorbel
