#include "tutorial/TutorialQuestionGameScreenController.h"

#include <algorithm>

#include "core/GameTypeEnum.h"
#include "notes/QSStatesEnum.h"
#include "notes/ShopNotes.h"
#include "tutorial/Phase.h"

namespace quorbel {

namespace {

constexpr const char *APPEARED = "appearCompleteHandler", *QUESTION_SHOWN = "afterShowQuestionBarHandler";

// How a question comes in: with the way to answer it, or alone and then that.
struct Entry {
  int first, last;  // phases
  const char *together, *after;
  bool aloneAtFirst = false;  // until the guide has spoken
};
using S = QSStatesEnum;
constexpr Entry ENTRIES[] = {
    {0, 0, S::SHOW_QUESTION_BAR_AND_DUO, S::SHOW_DUO},
    {1, 1, S::SHOW_QUESTION_BAR_AND_CARE, S::SHOW_CARE},
    {2, 2, S::SHOW_QUESTION_BAR_AND_CASH, S::SHOW_CASH},
    {3, 4, S::SHOW_QUESTION_BAR_AND_CHOOSE, S::SHOW_CHOOSE_ANSWER, true},
    {7, 8, S::SHOW_QUESTION_BAR_AND_DUO, S::SHOW_DUO},
    {9, 9, S::SHOW_QUESTION_BAR_AND_CARE, S::SHOW_CARE},
    {0, TutorialStep::COUNT_PHASES, S::SHOW_QUESTION_BAR_AND_CHOOSE, S::SHOW_CHOOSE_ANSWER},
};

const Entry& entryIn(int phase) {
  return *std::find_if(std::begin(ENTRIES), std::end(ENTRIES),
                       [phase](const Entry& entry) { return phase >= entry.first && phase <= entry.last; });
}

}  // namespace

bool TutorialQuestionGameScreenController::needShowLogo() const {
  return inProgress() && phase() == 0 && !messageAlreadyShown(APPEARED, 0);
}

void TutorialQuestionGameScreenController::topBarUpdateVisibility() {
  if (inProgress() || tokensAreHidden()) updateTopBar(phase());
}

std::string TutorialQuestionGameScreenController::getDefaultState() const {
  const Entry& entry = entryIn(phase());
  const bool alone = entry.aloneAtFirst && !messageAlreadyShown(QUESTION_SHOWN, phase());
  return alone ? S::SHOW_QUESTION_BAR : entry.together;
}

std::string TutorialQuestionGameScreenController::getStateAfterShowQuestionBar() const {
  return entryIn(phase()).after;
}

void TutorialQuestionGameScreenController::showChooseAnswerCompleteHandler() {
  if (inProgress()) teach("showChooseAnswerCompleteHandler");
}

bool TutorialQuestionGameScreenController::canChageState() const {
  return gameType != GameTypeEnum::QUESTION && phase() >= Phase::LAST_QUESTION;
}

void TutorialQuestionGameScreenController::act(LessonAct what) {
  switch (what) {
    case LessonAct::START_CLOCK_IF_STOPPED:
      if (conditions().timerIsActive) return;
      [[fallthrough]];
    case LessonAct::START_CLOCK:
      conditions().timerIsActive = true;
      return Core::sendNotification(PauseGameForTokensPurchaseNote(PauseGameForTokensPurchaseNote::RESET));
    default:
      return BaseTutorialViewController::act(what);
  }
}

bool TutorialQuestionGameScreenController::holds(LessonCondition) const {
  return gameType == GameTypeEnum::SUPER_CHAMPION;
}

std::optional<Rectangle> TutorialQuestionGameScreenController::placeOf(LessonTarget target) const {
  return target == LessonTarget::COUNTDOWN ? countdownPlace() : tokensPlace();
}

}  // namespace quorbel
