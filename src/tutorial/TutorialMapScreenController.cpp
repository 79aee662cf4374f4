#include "tutorial/TutorialMapScreenController.h"

#include <algorithm>

#include "notes/ShopNotes.h"
#include "stage/Stage.h"
#include "tutorial/Phase.h"
#include "tutorial/TutorialLinks.h"

namespace quorbel {

namespace {

enum View { CORRIDOR, CHAMPIONS, ONE_CHAMPION, AS_IT_IS };
constexpr View VIEWS[] = {AS_IT_IS,     AS_IT_IS,     AS_IT_IS,     AS_IT_IS,     AS_IT_IS,      // 0 to 4
                          ONE_CHAMPION, ONE_CHAMPION, CHAMPIONS,    CHAMPIONS,    ONE_CHAMPION,  // 5 to 9
                          ONE_CHAMPION, ONE_CHAMPION, ONE_CHAMPION, ONE_CHAMPION, ONE_CHAMPION,  // 10 to 14
                          ONE_CHAMPION, ONE_CHAMPION, CHAMPIONS,    CHAMPIONS,    ONE_CHAMPION,  // 15 to 19
                          CHAMPIONS,    CHAMPIONS,    CHAMPIONS,    CHAMPIONS,    CHAMPIONS,     // 20 to 24
                          CORRIDOR,     AS_IT_IS,     AS_IT_IS};

}  // namespace

void TutorialMapScreenController::build() {
  BaseTutorialViewController::build();
  Tutorial::instance().addEventListener(Tutorial::FTUE_EVENT,
                                        {this, &TutorialMapScreenController::checkForShowButton});
}

void TutorialMapScreenController::setupView(int moment) {
  const View view = VIEWS[phase()];
  if (moment == S_BEFOR_APPEAR && view != AS_IT_IS) forceToState(view, phase());
}

void TutorialMapScreenController::checkForShowButton() {
  const int state = levelState();
  showBackButton(state == ONE_CHAMPION
                     ? conditions().backButtonVisibleOnChampionMap()
                     : state == CHAMPIONS && conditions().backButtonVisibleOnSChampionMap());
}

bool TutorialMapScreenController::canUnlockAllOpendLevels() const {
  return Tutorial::isComplete() ||
         (phase() == Phase::FAREWELL && (messageAlreadyShown("closeLevelCompleteHandler", Phase::FAREWELL) ||
                                         messageAlreadyShown("onAppearCompleteHandler", Phase::FAREWELL)));
}

bool TutorialMapScreenController::canSendScreenTagFromAddedToStageHandler() {
  return Tutorial::isComplete() || phase() > Phase::SUPER_CHAMPION || !std::exchange(firstDisplay_, false);
}

// The promotion, then the gift of the day; neither while the guide speaks.
void TutorialMapScreenController::checkForAdditionalPopups() {
  if (Tutorial::isComplete()) return;
  if (conditions().canCheckAdditionalPopups()) {
    return pushCallback([this] {
      const Callback<> next{this, &TutorialMapScreenController::checkGift};
      Core::sendNotification(
          TimedPromoViewNote(TimedPromoViewNote::ACTION_SHOW, {TimedPromoViewNote::NEXT(next)}));
    });
  }
  conditions().additionalPopups = phase() >= Phase::SUPER_CHAMPION;
  if (phase() == Phase::FAREWELL) TutorialLinks::inst().checkGift(true, false);
}

void TutorialMapScreenController::checkGift() {
  if (Tutorial::isComplete()) return;
  const auto& links = TutorialLinks::inst();
  if (!waitToUserAction()) return links.checkGift(true, true);
  links.checkGift(true, false);
  pushCallback([] { TutorialLinks::inst().checkGift(false, true); });
}

void TutorialMapScreenController::act(LessonAct what) {
  switch (what) {
    case LessonAct::ASK_LEVEL:
      return checkLevel();
    case LessonAct::HOLD_CORRIDOR:
      slid_ = false;
      return holdCorridor();
    case LessonAct::COMPLETE_TUTORIAL:
      Tutorial::instance().completeTutorial();
      [[fallthrough]];  // somebody may have sent the guide away before she came to it
    case LessonAct::SLIDE_TO_NEXT_LEVEL:
      if (!std::exchange(slid_, true)) startAutoSlideToNextLevel();
      return;
    default:
      return BaseTutorialViewController::act(what);
  }
}

std::optional<Rectangle> TutorialMapScreenController::placeOf(LessonTarget target) const {
  if (target == LessonTarget::SELECTED_CHAMPION) return selectedChampion();
  const auto* stage = Stage::current();
  return Rectangle{0, stage->stageHeight() / 2, stage->stageWidth(), 1};
}

}  // namespace quorbel
