// How a level's page goes from one state to the next: it opens, selects a champion, goes back, closes.
#include "core/Dimension.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "levels/level/MapChampion.h"
#include "levels/level/OpenChampionScreenFlow.h"
#include "stage/Stage.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

namespace {

// Seconds
constexpr double BEFORE_OPENING = 0.2, LIGHT_COMES = 0.55, LAMPS_COME = 1, STAGE_LEAVES = 0.8,
                 WALLPAPER_GROWS = 0.9, CHAIR_LEAVES = 0.7, SUPER_APPEARS_AFTER = 0.8, SUPER_APPEARS = 0.5,
                 ICONS_LEAVE = 0.4, ZOOM = 0.5, AFTER_GUARD = 0.5;

// When a medallion that springs up first has its size: nobody sees him change places with who sat there.
constexpr double FULL_SIZE = 0.37;

}  // namespace

void MapChampion::open() {
  if (!enabled_ || !level_ || state_ != STATE_FRAME || inTransition()) return;
  ProgressManager::missions().intiMissions(level_->misisons());
  step_ = Step::MOVES;
  ring_->background->opened(true);
  prepareIcons();
  clock_->tween(ring_->background.get(), WALLPAPER_GROWS, "easeIn")
      ->delay(BEFORE_OPENING)
      .scale(WALLPAPER_ZOOM);
  seat_->leave(*clock_, BEFORE_OPENING, CHAIR_LEAVES);
  seat_->showChampion(*clock_, false, SUPER_APPEARS_AFTER + FULL_SIZE * SUPER_APPEARS);
  // The wall goes past the ring, and comes back in front of it: nobody stands alone on the wallpaper.
  clock_->delayCall({this, [this] { ring_->light(true); }}, LIGHT_COMES);
  clock_->delayCall({this, [this] { ring_->pointLampsAt(LevelIcons::SUPER); }}, LAMPS_COME);
  const auto showSuperChampion = [this] {
    state(STATE_SUPER_CHAMPION);
    auto& icon = *ring_->superChampion;
    icon.visible(true);
    icon.touchable(true);
    icon.scale(0.3);
    icon.alpha(0.5);
    auto grown = clock_->tween(&icon, SUPER_APPEARS, "easeOutBack");
    grown->scale(ring_->layout.superChampionScale).alpha(1);
    grown->onComplete = {this, &MapChampion::onSuperChampionShown};
  };
  clock_->delayCall({this, showSuperChampion}, SUPER_APPEARS_AFTER);
}

void MapChampion::onSuperChampionShown() {
  showChampionIcons();
  endMove();
}

void MapChampion::openChampionSetup(bool openActual) {
  if (!flow_) flow_ = make<OpenChampionScreenFlow>();
  flow_->setArguments(this, clock_);
  flow_->openChampionSetup(openActual);
}

std::vector<std::shared_ptr<BaseButton>> MapChampion::others() const {
  std::vector<std::shared_ptr<BaseButton>> icons;
  for (const auto& icon : ring_->champions) {
    if (icon->index() != selected_) icons.push_back(icon);
  }
  return icons;
}

void MapChampion::openChampionScreen(int index) {
  if (state_ != STATE_SUPER_CHAMPION || inTransition() || index < 0 || index >= LevelIcons::SUPER) return;
  cost_->visible(false);
  step_ = Step::MOVES;
  selected_ = index;
  state(STATE_CHAMPION);
  for (const auto& icon : others()) icon->touchable(false);
  ring_->superChampion->touchable(false);
  const auto zoomIn = [this] {
    ring_->zoomIn(selected_, ZOOM, {this, &MapChampion::onZoomedIn});
    if (isGuarded()) ring_->awaitGuard();
  };
  const Callback<> zoom{this, zoomIn};
  tutorial_->pushCallback([zoom] { zoom(); });
  Core::sendNotification(HidePopupNote(BottomPopup::NAME));
}

void MapChampion::onZoomedIn() {
  ring_->hideAway(others());
  showChampionContent();
  endMove();
}

void MapChampion::showChampionContent() {
  if (!isGuarded()) {
    const bool guardLeaves = ring_->isShown(*ring_->guard);
    if (guardLeaves) ring_->hideAway({ring_->guard});
    ring_->hollows(Hollow::Shows::QUESTION, guardLeaves ? ICONS_LEAVE : 0);
    icons_->showQuestionIcons(selected_, guardLeaves ? AFTER_GUARD : LevelIcons::DELAY);
    return tutorial_->removeListenersFromQuestions();
  }
  const int id = level_->champions[std::size_t(selected_)]->missionID;
  Missions& missions = ProgressManager::missions();
  missions.defineCurrentMission(missions.getMission(id), levelIndex_, selected_);
  if (missions.getProgress(id, levelIndex_, selected_)->progress != MissionProgressVO::NEW)
    return showMissionButton();
  step_ = Step::ANNOUNCES;
  Stage::current()->takesTouches(true);
  missions.showFirstTimeMissionPopup({this, &MapChampion::showMissionButton});
}

// A mission stands before the champion until it is accomplished or skipped.
bool MapChampion::isGuarded() {
  const int id = level_->champions[std::size_t(selected_)]->missionID;
  Missions& missions = ProgressManager::missions();
  return !tutorial_->inProgress() && missions.getMission(id) &&
         LevelSystem::inst().getProgressForChampion(levelIndex_, selected_).empty() &&
         missions.getProgress(id, levelIndex_, selected_)->progress < MissionProgressVO::ACCOMPLISHED;
}

void MapChampion::showMissionButton() {
  if (step_ == Step::ANNOUNCES) step_ = Step::RESTS;
  if (state_ == STATE_CHAMPION && !ring_->isShown(*ring_->guard)) icons_->showMissionButton(selected_);
}

void MapChampion::back() {
  if (inTransition()) return;
  if (state_ == STATE_SUPER_CHAMPION) {
    dispatchEvent(CLOSE_CHAMPION_EVENT);
    Music::play(SoundEnum::GALLERY_SUPERCHAMP);
  } else if (state_ == STATE_CHAMPION) {
    step_ = Step::MOVES;
    leaveChampion({this, &MapChampion::onSuperChampionShown});
  }
}

void MapChampion::leaveChampion(Callback<> done) {
  ring_->appearing().clear();
  cost_->visible(false);
  state(STATE_SUPER_CHAMPION);
  ring_->hideAway({ring_->guard});
  ring_->hideAway({ring_->slots.begin(), ring_->slots.end()});
  ring_->superChampion->touchable(true);
  ring_->hollows(Hollow::Shows::CHAMPION, ICONS_LEAVE, selected_);
  clock_->delayCall({this, [this, done] { ring_->zoomOut(selected_, ZOOM, done); }}, ICONS_LEAVE);
}

void MapChampion::close() {
  if (state_ == STATE_FRAME && !inTransition()) return;
  stopEverything();
  step_ = Step::MOVES;
  if (state_ == STATE_FRAME) return leaveSuperChampion();  // it was only about to open
  cost_->visible(false);
  for (const auto& slot : ring_->slots) ring_->remove(slot);
  ring_->remove(ring_->guard);
  ring_->zoomOut(-1, ICONS_LEAVE, nullptr);  // from a champion, or from halfway back
  // The corridor isn't back yet: until then the lamps turn to the super champion, and the stage draws back
  // behind him, once nobody stands on it any more.
  ring_->pointLampsAt(LevelIcons::SUPER);
  clock_->delayCall({this, [this] { ring_->light(false, STAGE_LEAVES); }}, ICONS_LEAVE);
  ring_->hollows(Hollow::Shows::CHAMPION, ICONS_LEAVE);
  ring_->hideAway({ring_->champions.begin(), ring_->champions.end()});
  ring_->superChampion->touchable(false);
  auto leaves = clock_->tween(ring_->superChampion.get(), SUPER_APPEARS, "easeInBack");
  leaves->delay(ICONS_LEAVE).scale(0.3).alpha(0.5);
  leaves->onComplete = {this, &MapChampion::leaveSuperChampion};
  seat_->showChampion(*clock_, true, ICONS_LEAVE + (1 - FULL_SIZE) * SUPER_APPEARS);
}

void MapChampion::leaveSuperChampion() {
  ring_->superChampion->visible(false);
  state(STATE_FRAME);
  clock_->tween(ring_->background.get(), WALLPAPER_GROWS, "easeOut")->scale(1);
  seat_->comeBack(*clock_, BEFORE_OPENING, CHAIR_LEAVES)->onComplete = {this, &MapChampion::onClosed};
}

void MapChampion::onClosed() {
  ring_->background->opened(false);
  icons_->releaseFaces();
  endMove();
}

}  // namespace quorbel
