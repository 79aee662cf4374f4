/*
 * Runs the way between the corridor and an open level as a set of states. The handlers of taps, of
 * the back button and of the levels' events test the state before they act. Opening and closing
 * move the wall with a tween on the shared clock while the level makes its own change, and the
 * tween's completion leads to the next step. The tutorial's controller enters the same steps
 * through the functions that linkTutorial() gives it. reset() clears the clock and puts everything
 * back to the corridor.
 */
#include "levels/map/MapRoad.h"

#include <algorithm>

#include "core/Music.h"
#include "core/SoundEnum.h"
#include "credits/gift/CheckDailyRewardCommand.h"
#include "levels/level/StartQuestionGameEvent.h"
#include "notes/EnergyNotes.h"
#include "notes/GameNotes.h"
#include "notes/ShopNotes.h"
#include "stage/Stage.h"
#include "tutorial/Tutorial.h"

namespace quorbel {

namespace {

// Seconds
constexpr double BEFORE_ACTUAL = 0.12, TO_PAGE = 0.5, BEFORE_WALL = 0.2;

}  // namespace

void MapRoad::build() {
  tutorial_ = make<TutorialMapScreenController>();
  linkTutorial();
  const auto onTap = [this] {
    if (state_ != MapState::CORRIDOR) return;
    // openLevel() also fails for a level in transition. As long as that one is enabled, the tap is
    // simply ignored.
    if (!openLevel() && !corridor_->current().isEnabled()) corridor_->current().refuse();
  };
  const auto onBack = [this] {
    if (touchesIn(state_).back && !tutorial_->waitToUserAction()) corridor_->current().back();
  };
  corridor_->addEventListener(Corridor::TAP, {this, onTap});
  back_->addEventListener(BaseButton::CLICK, {this, onBack});
  for (const auto& level : corridor_->views()) listenTo(*level);
}

void MapRoad::linkTutorial() {
  tutorial_->levelState = [this] {
    const int state = corridor_->current().state();  // while it opens, that of the corridor still
    return state_ == MapState::ZOOMING_IN ? std::max(state, MapChampion::STATE_SUPER_CHAMPION) : state;
  };
  tutorial_->forceToState = [this](int state, int phase) { forceToState(state, phase); };
  tutorial_->selectedChampion = [this]() -> std::optional<Rectangle> {
    const auto icon = corridor_->current().selectedChampionIcon();
    return icon ? std::optional(icon->bounds(nullptr)) : std::nullopt;
  };
  tutorial_->checkLevel = [this] { corridor_->current().checkPopupForApearCompleteHandler(); };
  tutorial_->holdCorridor = [this] { enter(MapState::SLIDING_TO_NEXT_LEVEL); };
  tutorial_->startAutoSlideToNextLevel = [this] { slideToNextLevel(); };
  tutorial_->showBackButton = [this](bool shown) {
    if (shown)
      back_->show();
    else
      back_->hide();
  };
}

void MapRoad::listenTo(MapChampion& level) {
  const auto onChange = [this, &level] {
    // All views are listened to, but only the one in the middle concerns the tutorial. Which one
    // that is changes as the corridor slides, so it is looked up at each event.
    if (&level == &corridor_->current()) tutorial_->checkForShowButton();
  };
  const auto onClose = [this] {
    if (state_ == MapState::LEVEL_OPEN) closeLevel();
  };
  const auto onUnlocked = [this] {
    if (state_ == MapState::UNLOCKING_CHAMPION) enter(MapState::LEVEL_OPEN);
  };
  level.addEventListener(MapChampion::CHANGE, {this, onChange});
  level.addEventListener(StartQuestionGameEvent::START_QUESTION_GAME_EVENT, {this, &MapRoad::onStartGame});
  level.addEventListener(MapChampion::CLOSE_CHAMPION_EVENT, {this, onClose});
  level.addEventListener(MapChampion::OPEN_NEW_CHAMPION_ANIMATION_COMPLETE, {this, onUnlocked});
}

// Changes of state go through here. Writing state_ directly would leave the corridor with the
// touch setting of the state before.
void MapRoad::enter(MapState state) {
  state_ = state;
  corridor_->takesTouches(touchesIn(state).corridor);
}

void MapRoad::readPages() {
  const auto& open = pages_.updateOpenLevels();
  corridor_->pages(&open, pages_.getOpenedGalleryPagesCount());
}

int MapRoad::actualPage() const {
  // As long as the tutorial holds the levels back, the player goes on at page 0, whatever his
  // progress says.
  return tutorial_->canUnlockAllOpendLevels() ? pages_.getActualPageIndex() : 0;
}

bool MapRoad::openLevel(bool openActual) {
  auto& level = corridor_->current();
  if (!corridor_->isLevel(corridor_->page()) || !level.isEnabled() || level.inTransition()) return false;
  enter(MapState::ZOOMING_IN);
  // onClosed() and reset() make the neighbour visible again, so each way out of an open level has
  // to pass through one of them.
  corridor_->neighbour().visible(false);
  const auto zoom = corridor_->wall()->zoomIn();
  const auto onZoomed = [this] {
    // The wall is hidden before its pictures are reported as not needed. Closing keeps the
    // opposite order: wallSeen(true) comes after 0.2 seconds, and zoomOut() shows the wall only
    // after 0.8.
    corridor_->wall()->stand(true);
    wallSeen(false);
    enter(MapState::LEVEL_OPEN);
  };
  zoom->onComplete = {this, onZoomed};
  motion_->add(zoom);
  level.open();
  level.openChampionSetup(openActual);
  back_->show();
  return true;
}

void MapRoad::openActualLevel() {
  enter(MapState::OPENING_ACTUAL);
  // The stage takes no touches for 0.12 seconds. Both the delayed step and reset() switch them on
  // again, so an interruption in between doesn't leave the stage without touches.
  Stage::current()->takesTouches(false);
  const auto open = [this] {
    Stage::current()->takesTouches(true);
    if (!openLevel(true)) onActualStaysClosed();
  };
  motion_->delayCall({this, open}, BEFORE_ACTUAL);
}

// Catches up on what MapScreen::goOn() left out because a level was about to open. The check for
// the gift is handed to the promo as its next step instead of running at once.
void MapRoad::onActualStaysClosed() {
  enter(MapState::CORRIDOR);
  Music::play(SoundEnum::GALLERY_SUPERCHAMP);
  sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_SHOW));
  const auto gift = [this] {
    runCommand<CheckDailyRewardCommand>(CheckDailyRewardCommand::ACTION_TYPE_CHECK_POPUP);
  };
  sendNotification(
      TimedPromoViewNote(TimedPromoViewNote::ACTION_SHOW, {TimedPromoViewNote::NEXT({this, gift})}));
}

void MapRoad::onStartGame(const Event& event) {
  if (!touchesIn(state_).game) return;
  // The cast throws if the data holds another type, so whoever sends this event must put a
  // StartQuestionGameEvent into it.
  const auto game = std::any_cast<StartQuestionGameEvent>(event.data);
  sendNotification(StartGameNote(game.gameType, game.levelIndex, game.championIndex, game.index));
}

void MapRoad::openNextChampion() {
  if (state_ != MapState::LEVEL_OPEN) return;
  enter(MapState::UNLOCKING_CHAMPION);
  corridor_->current().openNextChampion();
}

void MapRoad::closeLevel(bool toNextLevel) {
  enter(MapState::ZOOMING_OUT);
  auto& level = corridor_->current();
  back_->hide();
  // A level at rest in its frame has nothing to close, so what follows comes at once, without the
  // wall's zoom. MapScreen relies on this when it asks for the next level from the corridor.
  if (level.state() == MapChampion::STATE_FRAME && !level.inTransition()) return onClosed(toNextLevel);
  motion_->removeTweens(corridor_->wall().get());  // it may be opening still
  level.updateChampionAvatarForFrameState();
  // The first half of the award comes before the level closes; onClosed() calls award(true) for
  // the second.
  if (toNextLevel) level.award(false);
  level.close();
  // The wall comes into view later. By then the pictures of a game that the player has just left are gone.
  motion_->delayCall({this, [this] { wallSeen(true); }}, BEFORE_WALL);
  const auto zoom = corridor_->wall()->zoomOut();
  zoom->onComplete = {this, [this, toNextLevel] { onClosed(toNextLevel); }};
  motion_->add(zoom);
}

// The number may come from an old message: there may be no such page any more. What the map is in the middle
// of ends at once.
void MapRoad::slideTo(int page, double delay) {
  // During the slide to the next level even a request for the current page goes on, and the reset
  // below ends that slide.
  const bool isThere = page == corridor_->page() && state_ != MapState::SLIDING_TO_NEXT_LEVEL;
  if (isThere || page < 0 || page >= corridor_->pagesCount()) return;
  if (state_ != MapState::CORRIDOR && state_ != MapState::LEVEL_OPEN) reset();
  readPages();  // it may have opened just now
  if (state_ == MapState::LEVEL_OPEN) {
    closeLevel();
    // This leaves time for the closing: the wall waits 0.8 seconds and zooms for 0.8, and
    // backToCorridor() waits another 0.2, which makes 1.8.
    delay += 2;
  }
  corridor_->slideTo(page, TO_PAGE, delay);
}

void MapRoad::reset() {
  // Read before enter() overwrites the state. The energy panel was held back for the level that
  // was to open, so it has to be shown if that is called off.
  const bool owesGauge = state_ == MapState::OPENING_ACTUAL;
  motion_->clear();
  Stage::current()->takesTouches(true);
  for (const auto& level : corridor_->views()) {
    level->reset();
    level->state(MapChampion::STATE_FRAME);
    level->visible(true);
  }
  corridor_->wall()->stand(false);
  wallSeen(true);
  back_->stand(false);
  enter(MapState::CORRIDOR);
  if (owesGauge) sendNotification(EnergyPanelShowHideNote(EnergyPanelShowHideNote::S_SHOW));
}

void MapRoad::forceToState(int levelState, int phase) {
  // Ends whatever is going on first, so that no running tween moves the wall, the button or the
  // level after they are put in place here.
  reset();
  const bool open = levelState != MapChampion::STATE_FRAME;
  corridor_->wall()->stand(open);
  wallSeen(!open);
  const auto& may = Tutorial::conditions();
  // In an open state other than STATE_CHAMPION the condition for the super champion's map decides.
  back_->stand(open && (levelState == MapChampion::STATE_CHAMPION ? may.backButtonVisibleOnChampionMap()
                                                                  : may.backButtonVisibleOnSChampionMap()));
  corridor_->current().forceToState(levelState, phase);
  enter(open ? MapState::LEVEL_OPEN : MapState::CORRIDOR);
}

}  // namespace quorbel
