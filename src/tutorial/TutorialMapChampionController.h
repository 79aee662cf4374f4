#pragma once

#include <memory>
#include <vector>

#include "tutorial/BaseTutorialViewController.h"
#include "tutorial/TutorialSignIn.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The tutorial on an opened level: which champions and slots answer in each phase. It takes the page's own
// handlers off their icons and puts them back. Hooks: appearChampionIconsHandler and
// appearQuestionIconsHandler, which may say that a champion is being unlocked ({"openNextLevelAnimation"}),
// and openNextChampionHandler.
class TutorialMapChampionController : public BaseTutorialViewController {
 public:
  static constexpr const char* REP_KEY = "ShownMessagesTMCSC";
  TutorialMapChampionController() : BaseTutorialViewController(LessonPlace::LEVEL, REP_KEY) {}

  // Of the page
  using Handler = EventDispatcher::Listener;
  Handler championClickHandler, lockedChampionClickHandler, superChampionClickHandler, questionClickHandler;
  std::vector<std::shared_ptr<BaseButton>> champions, questions;
  std::shared_ptr<BaseButton> superChampionIcon;
  std::function<bool(int champion)> isLocked, isBeaten, isNew;  // new: none of his slots was won
  std::function<bool(int slot)> isEmpty;
  std::function<void(bool lit)> lightSlots = [](bool) {};  // those that are empty
  std::function<int()> state, selectedChampion;
  std::function<void()> changed;  // what the phase allows on the page

  int getSelectChampionIndex() const;  // when the page is forced to show one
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
  void replaceOnSlots(const Handler& old);  // by the page's own

  Handler improve_, goOn_, signIn_;  // of slots, in a few phases
  std::shared_ptr<TutorialSignIn> account_;
};

}  // namespace quorbel
