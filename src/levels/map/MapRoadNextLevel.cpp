// What follows when a level has closed: after a win the corridor slides on to the next one, whose light comes
// on.
#include "core/NavigationNotes.h"
#include "levels/LevelEnum.h"
#include "levels/map/MapRoad.h"
#include "shop/PurchaseManager.h"
#include "tutorial/Tutorial.h"
#include "ui/popups/RatePopup.h"

namespace quorbel {

namespace {

// Seconds
constexpr double BEFORE_TOUCHES = 0.2, BEFORE_RATING = 0.4;
struct Slide {
  double delay, seconds;
};
constexpr Slide TO_NEXT{0.7, 0.8}, TO_NEXT_IN_TUTORIAL{0.2, 1.4};

}  // namespace

bool MapRoad::canOpenNextLevel() const {
  const int page = corridor_->page(), next = pages_.getNextDefaultLevelIndex(page + 1);
  // On the last page there is no next level to compare, and the answer is true: with 10 pages,
  // page 9 gives 10 == 10.
  return page + 1 == pages_.pagesCount() || (next < pages_.pagesCount() && !corridor_->isOpen(next));
}

void MapRoad::onClosed(bool toNextLevel) {
  const int page = corridor_->page();
  corridor_->neighbour().visible(true);
  if (toNextLevel) corridor_->current().award(true);
  // A special level on the next page is completed here without a slide. Clearing toNextLevel sends
  // the rest of the method to backToCorridor(), unless the tutorial takes over before that.
  if (toNextLevel && pages_.levelType(page + 1) == LevelEnum::TYPE_SPECIAL) {
    toNextLevel = false;
    if (pages_.completeSpecialLevel(page) >= pages_.pagesCount())
      corridor_->bright(pages_.getOpenedGalleryPagesCount());
    askForRating(page);
  }
  // The tutorial's farewell slides on by itself.
  if (page + 1 < corridor_->pagesCount() && tutorial_->hasPopupForMethod("closeLevelCompleteHandler")) return;
  if (!toNextLevel || page + 1 >= corridor_->pagesCount()) return backToCorridor();
  slideToNextLevel();
}

void MapRoad::slideToNextLevel() {
  enter(MapState::SLIDING_TO_NEXT_LEVEL);
  // The target is the page that completeDefaultLevel() returns, not simply the next number.
  // unlock() runs at the end of the slide and takes the page from the corridor.
  const int next = pages_.completeDefaultLevel(corridor_->page());
  corridor_->bright(pages_.getOpenedGalleryPagesCount());
  const Slide slide = Tutorial::inProgress() ? TO_NEXT_IN_TUTORIAL : TO_NEXT;
  corridor_->slideTo(next, slide.seconds, slide.delay, {this, &MapRoad::unlock});
}

// The new level's light comes on.
void MapRoad::unlock() {
  const int page = corridor_->page();
  if (corridor_->isLevel(page)) {
    pages_.openLevel(page);
    auto& level = corridor_->current();
    // The second argument is worked out before the call, so it is true only for a level that was
    // closed until now.
    level.setEnabled(true, !level.isEnabled());
    level.beckon();
    corridor_->showNames();
  }
  corridor_->bright(pages_.getOpenedGalleryPagesCount());
  backToCorridor();
  askForRating(page - 1);
}

void MapRoad::backToCorridor() {
  // The state changes only after the delay, and then when the tutorial runs the callback. Until
  // then state_ keeps its former value, and MapRoad ignores taps on the corridor.
  motion_->delayCall({this, [this] { tutorial_->pushCallback([this] { enter(MapState::CORRIDOR); }); }},
                     BEFORE_TOUCHES);
}

void MapRoad::askForRating(int page) {
  if (!PurchaseManager::instance().isSupported() || !pages_.canShowRatePopup(page))
    return;  // it rates in the store
  motion_->delayCall({this, [this] { sendNotification(ShowPopupNote(RatePopup::NAME)); }}, BEFORE_RATING);
}

}  // namespace quorbel
