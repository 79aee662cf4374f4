#pragma once

#include <memory>
#include <vector>

#include "tutorial/BaseTutorialViewController.h"
#include "tutorial/TutorialSignIn.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The tutorial on the open level of the map. It decides which champions and slots answer taps in each phase:
// it takes the page's own handlers off their icons and puts them back. Hooks: appearChampionIconsHandler and
// appearQuestionIconsHandler, which may say that a champion is being unlocked ({"openNextLevelAnimation"}),
// and openNextChampionHandler.
class TutorialMapChampionController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMCSC";
  TutorialMapChampionController() : BaseTutorialViewController(LessonPlace::LEVEL, REP_KEY) {}

  // The page sets these.
  using Handler = EventDispatcher::Listener;
  Handler championClickHandler, lockedChampionClickHandler, superChampionClickHandler, questionClickHandler;
  std::vector<std::shared_ptr<BaseButton>> champions, questions;
  std::shared_ptr<BaseButton> superChampionIcon;
  std::function<bool(int champion)> isLocked, isBeaten, isNew;  // isNew: none of his slots was won
  std::function<bool(int slot)> isEmpty;
  std::function<void(bool lit)> lightSlots = [](bool) {};  // lets the empty slots shine, or not
  std::function<int()> state, selectedChampion;
  std::function<void()> changed;  // tells the page that it allows something else now

  int getSelectChampionIndex() const;  // the champion that the page opens with when the tutorial shows one
  void handleListenersOnAppearComplete();
  void removeListenersFromChampions();
  void removeListenersFromQuestions();

 protected:
  void build() override;
  using BaseTutorialViewController::act;
  void act(LessonAct what) override;
  bool holds(LessonCondition condition) const override;
  std::optional<Rectangle> placeOf(LessonTarget target) const override;
  std::string valueOf(const std::string& id, const std::string& tag) const override;

 private:
  void handleChampionListeners();
  void handleQuestionListerners();
  void removeAllListeners();
  void replaceOnSlots(const Handler& old);  // puts the page's own handler back in the place of `old`

  Handler improve_, goOn_, signIn_;  // what a tap on a slot does in a few phases
  std::shared_ptr<TutorialSignIn> account_;
};

}  // namespace quorbel
