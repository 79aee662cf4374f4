// Two things that a level's page does besides its usual steps: it unlocks the next champion after a won duel,
// and the tutorial can put it into any state.
#include "core/Dimension.h"
#include "core/NavigationNotes.h"
#include "levels/PopupQueue.h"
#include "levels/level/MapChampion.h"
#include "tutorial/Phase.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {
constexpr double BEFORE_LEAVING = 0.15;
}  // namespace

void MapChampion::openNextChampion() {
  if (state_ != STATE_CHAMPION || inTransition()) {
    update();  // the game may have begun before all champions had appeared
    return dispatchEvent(OPEN_NEW_CHAMPION_ANIMATION_COMPLETE);
  }
  step_ = Step::UNLOCKS;
  icons_->showQuestionIcons(selected_);
  popupQueue().clearQueue(STATE_CHAMPION);
  const auto leave = [this] { leaveChampion({this, &MapChampion::showRingBeforeUnlock}); };
  whenIconsAreThere({this, [this, leave] { clock_->delayCall({this, leave}, BEFORE_LEAVING); }});
}

// The new one still stands there locked.
void MapChampion::showRingBeforeUnlock() {
  showChampionIcons();
  if (const auto beaten = selectedChampionIcon(); beaten && beaten->completed()) beaten->land();
  whenIconsAreThere({this, &MapChampion::unlockNext});
}

void MapChampion::unlockNext() {
  const auto next = icons_->toUnlock();
  if (!next) return endUnlock(-1);
  touches_->hearUnlocking(next->index());
  next->open(*clock_, {this, [this, index = next->index()] { endUnlock(index); }});
}

void MapChampion::endUnlock(int champion) {
  step_ = Step::MOVES;
  const bool waits = tutorial_->hasPopupForMethod("openNextChampionHandler") || tutorial_->waitToUserAction();
  const bool answers = champion >= 0 && !waits;
  if (answers) touches_->hearChampion(champion, false);
  endMove();
  dispatchEvent(OPEN_NEW_CHAMPION_ANIMATION_COMPLETE);
  if (answers && touches_->isTapped()) openChampionScreen(champion);
}

void MapChampion::putRing() {
  const LevelLayout& layout = ring_->layout;
  ring_->removeIcons();
  ring_->unzoom();
  ring_->light(true, 0);
  ring_->put(ring_->superChampion, layout.centre, layout.superChampionScale);
  for (const auto& icon : ring_->champions)
    ring_->put(icon, layout.champion(icon->index()), layout.championScale);
  showChampionIcons();
}

void MapChampion::forceToState(int state, int phase) {
  reset();
  setLevelIndex(1, true);
  this->state(state);
  if (state == STATE_FRAME || !level_) return;
  ring_->background->openAtOnce();
  ring_->background->scale(WALLPAPER_ZOOM);
  seat_->stand(true);
  prepareIcons();
  putRing();
  if (state == STATE_CHAMPION) forceChampion(phase);
  tutorial_->removeListenersFromChampions();
  endMove();
  updateCostView();
}

void MapChampion::forceChampion(int phase) {
  selected_ = tutorial_->getSelectChampionIndex();
  for (const auto& icon : others()) ring_->remove(icon);
  ring_->superChampion->touchable(false);
  ring_->zoomIn(selected_, 0, nullptr);
  if (phase != Phase::FIRST_DUEL) icons_->putQuestionIcons(selected_);
  icons_->lightSlots(selected_);
  tutorial_->removeListenersFromQuestions();
  Core::sendNotification(HidePopupNote(BottomPopup::NAME));
}

void MapChampion::checkPopupForApearCompleteHandler() {
  if (step_ == Step::UNLOCKS || state_ == STATE_FRAME) return;
  const char* step = state_ == STATE_CHAMPION ? "appearQuestionIconsHandler" : "appearChampionIconsHandler";
  if (!tutorialSpeaks(step)) tutorial_->handleListenersOnAppearComplete();
}

}  // namespace quorbel
