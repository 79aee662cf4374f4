#include "levels/level/MapChampion.h"

#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "levels/level/LevelStatus.h"
#include "levels/level/OpenChampionScreenFlow.h"
#include "levels/level/SeatedFigures.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr int SUPER = 6;

// Seconds
constexpr double BEFORE_OPENING = 0.2, WALLPAPER_GROWS = 0.9, CHAIR_LEAVES = 0.7, SUPER_APPEARS_AFTER = 0.8,
                 SUPER_APPEARS = 0.5, ICONS_LEAVE = 0.4, ZOOM = 0.5, BEFORE_ICONS = 0.15,
                 AFTER_GUARD = ICONS_LEAVE + 0.1;

void playLoop(const char* name) {
  if (Game::loopSound().isPlaying(name)) return;
  Game::loopSound().stopAll();
  Game::loopSound().playLoop(name, Constants::SOUND_VOLUME, 80, true);
}

TweenPtr run(AnimationClock& clock, DisplayObject& object, double seconds, const char* easing = "linear") {
  auto tween = make<Tween>(&object, seconds, easing);
  clock.add(tween);
  return tween;
}

}  // namespace

MapChampion::MapChampion(std::string name) { this->name(std::move(name)); }

MapChampion::~MapChampion() {
  if (auto* stage = Stage::current()) stage->clock()->remove(clock_.get());
}

void MapChampion::build() {
  Stage::current()->clock()->add(clock_);
  tutorial_ = make<TutorialMapChampionController>();
  tutorial_->mapChampion = this;
  touches_ = make<LevelTouches>(*this);
  ring_ = make<LevelRing>(clock_);
  ring_->appearing().addEventListener(AnimationPool::COMPLETE, {this, &MapChampion::onAppearComplete});
  seat_ = make<LevelSeat>();
  addChildren(ring_, seat_);
}

std::string MapChampion::schampionName() const {
  return enabled_ && level_ ? level_->superChampion->name : std::string();
}

std::shared_ptr<MapAvatarIcon> MapChampion::selectedChampionIcon() const {
  return selected_ < 0 ? nullptr : ring_->champions[std::size_t(selected_)];
}

void MapChampion::state(int v) {
  const bool changed = std::exchange(state_, v) != v;
  dispatchEvent(CHANGE);
  if (changed) dispatchEvent(CHANGE_STATE);
}

void MapChampion::setLevelIndex(int position, bool canLoadAvatars) {
  if (position == levelIndex_ || position < 0) return;
  levelIndex_ = position;
  level_ = LevelSystem::inst().getLevel(position);
  if (level_) ring_->background->update((position - 1) % BackgroundPattern::STYLES, position);
  updateChampionAvatarForFrameState(canLoadAvatars);
  state(STATE_FRAME);
}

void MapChampion::updateChampionAvatarForFrameState(bool canLoadAvatars) {
  visible(level_ != nullptr);
  if (!level_) return;
  seat_->show(level_->superChampion->avatar, canLoadAvatars);
  for (const int beside : {levelIndex_ - 1, levelIndex_ + 1}) {
    if (const auto next = LevelSystem::inst().getLevel(beside))
      SeatedFigures::instance().prepare(next->superChampion->avatar);
  }
}

void MapChampion::setEnabled(bool enabled, bool withAnimation) {
  enabled_ = enabled;
  if (lightComesOn_) return;
  if (!enabled || !withAnimation) return seat_->setEnabled(enabled);
  lightComesOn_ = true;
  seat_->unlock(*clock_, {this, [this] { lightComesOn_ = false; }});
}

void MapChampion::prepareIcons() {
  if (!ring_->superChampion) {
    ring_->makeIcons();
    touches_->attach(*ring_, *tutorial_);
    const LevelLayout& layout = ring_->layout;
    cost_ = make<CostView>();
    cost_->scale(layout.superChampionScale);
    cost_->place(layout.price.x - cost_->width() / 2, layout.price.y - cost_->height() / 2);
    cost_->touchable(false);
    cost_->visible(false);
    addChild(cost_);
  }
  auto& avatars = AvatarCreator::instance();
  std::vector<std::string> texts{level_->superChampion->avatar};
  for (const auto& champion : level_->champions) texts.push_back(champion->avatar);
  avatars.drawAhead(texts);
  for (int i = 0; i <= SUPER; ++i) {
    const ChampionVO& champion = i == SUPER ? *level_->superChampion : *level_->champions[std::size_t(i)];
    const auto& icon = i == SUPER ? ring_->superChampion : ring_->champions[std::size_t(i)];
    icon->name(champion.name);
    icon->setTexture(avatars.getAvatarTexture(champion.avatar, {icon.get(), &MapAvatarIcon::updateTexture}),
                     champion.avatar);
  }
  ring_->superChampion->status(LevelSystem::inst().canPlayWithSuperChampion(levelIndex_));
}

void MapChampion::open() {
  if (!enabled_ || !level_ || state_ != STATE_FRAME || inTransition_) return;
  ProgressManager::missions().intiMissions(level_->misisons());
  inTransition_ = true;
  ring_->background->opened(true);
  prepareIcons();
  run(*clock_, *ring_->background, WALLPAPER_GROWS, "easeIn")->delay(BEFORE_OPENING).scale(WALLPAPER_ZOOM);
  run(*clock_, *seat_, CHAIR_LEAVES, "easeInBack")->delay(BEFORE_OPENING).y(Dimension::stageHeight());
  clock_->delayCall({this,
                     [this] {
                       state(STATE_SUPER_CHAMPION);
                       auto& icon = *ring_->superChampion;
                       icon.visible(true);
                       icon.touchable(true);
                       icon.scale(0.3);
                       icon.alpha(0.5);
                       auto grown = run(*clock_, icon, SUPER_APPEARS, "easeOutBack");
                       grown->scale(ring_->layout.superChampionScale).alpha(1);
                       grown->onComplete = {this, &MapChampion::onSuperChampionShown};
                     }},
                    SUPER_APPEARS_AFTER);
}

void MapChampion::onSuperChampionShown() {
  showChampionIcons();
  endStep();
}

void MapChampion::openChampionSetup(bool openActual) {
  if (!flow_) flow_ = make<OpenChampionScreenFlow>();
  flow_->setArguments(this, clock_);
  flow_->openChampionSetup(openActual);
}

// In the ring, whoever isn't there yet pops in; with a champion selected only their marks change.
void MapChampion::showChampionIcons() {
  const LevelStatus status = LevelStatus::of(levelIndex_, unlocksChampion_);
  ring_->arm("showChampionIcons");
  for (int i = 0; i < SUPER; ++i) {
    const auto& champion = status.champions[std::size_t(i)];
    const auto& icon = ring_->champions[std::size_t(i)];
    if (state_ == STATE_SUPER_CHAMPION && !ring_->isShown(*icon))
      ring_->queue(icon, ring_->layout.champion(i));
    icon->isLocked(champion.isLocked);
    icon->completed(champion.completed);
    icon->status(champion.status);
    touches_->hearChampion(i, champion.isLocked);
  }
  tutorial_->removeListenersFromChampions();
  ring_->superChampion->status(status.superChampion);
  ring_->popIn(BEFORE_ICONS);
}

MapChampion::Icons MapChampion::others() const {
  Icons icons;
  for (const auto& icon : ring_->champions) {
    if (icon->index() != selected_) icons.push_back(icon);
  }
  return icons;
}

void MapChampion::openChampionScreen(int index) {
  if (state_ != STATE_SUPER_CHAMPION || inTransition_ || index < 0 || index >= SUPER) return;
  cost_->visible(false);
  inTransition_ = true;
  selected_ = index;
  state(STATE_CHAMPION);
  for (const auto& icon : others()) icon->touchable(false);
  ring_->superChampion->touchable(false);
  const Callback<> zoom{this, [this] { ring_->zoomIn(selected_, ZOOM, {this, &MapChampion::onZoomedIn}); }};
  tutorial_->pushCallback([zoom] { zoom(); });
  LevelSystem::inst().sendNotification(HidePopupNote("BottomPopup"));
}

void MapChampion::onZoomedIn() {
  ring_->hideAway(others());
  showChampionContent(BEFORE_ICONS);
  endStep();
}

// A mission stands before the champion until it is accomplished or skipped.
bool MapChampion::isGuarded() {
  const int id = level_->champions[std::size_t(selected_)]->missionID;
  Missions& missions = ProgressManager::missions();
  return !tutorial_->inProgress() && missions.getMission(id) &&
         LevelSystem::inst().getProgressForChampion(levelIndex_, selected_).empty() &&
         missions.getProgress(id, levelIndex_, selected_)->progress < MissionProgressVO::ACCOMPLISHED;
}

void MapChampion::showChampionContent(double delay) {
  if (!isGuarded()) {
    const bool guardLeaves = ring_->isShown(*ring_->guard);
    if (guardLeaves) ring_->hideAway({ring_->guard});
    showQuestionIcons(guardLeaves ? AFTER_GUARD : delay);
    return tutorial_->removeListenersFromQuestions();
  }
  const int id = level_->champions[std::size_t(selected_)]->missionID;
  Missions& missions = ProgressManager::missions();
  missions.defineCurrentMission(missions.getMission(id), levelIndex_, selected_);
  if (missions.getProgress(id, levelIndex_, selected_)->progress != MissionProgressVO::NEW)
    return showMissionButton(BEFORE_ICONS);
  announcesMission_ = true;
  Stage::current()->takesTouches(true);
  missions.showFirstTimeMissionPopup({this, [this] { showMissionButton(BEFORE_ICONS); }});
}

void MapChampion::showQuestionIcons(double delay) {
  const auto points = LevelStatus::slots(levelIndex_, selected_);
  ring_->arm("showQuestionIcons");
  for (int i = 0; i < int(points.size()); ++i) {
    const auto& slot = ring_->slots[std::size_t(i)];
    const int value = points[std::size_t(i)];
    const bool isNew = !ring_->isShown(*slot);
    slot->setPoints(value, 0, !isNew && value > slot->points());
    if (!isNew) continue;
    slot->index(i);
    ring_->queue(slot, ring_->layout.slot(selected_, i));
  }
  ring_->popIn(delay);
}

void MapChampion::showMissionButton(double delay) {
  announcesMission_ = false;
  if (state_ != STATE_CHAMPION || ring_->isShown(*ring_->guard)) return;
  ring_->arm("showMissionButton");
  ring_->queue(ring_->guard, ring_->layout.guard(selected_));
  ring_->popIn(delay);
}

void MapChampion::back(Callback<> done) {
  if (inTransition_) return;
  ring_->appearing().clear();
  if (state_ != STATE_FRAME) cost_->visible(false);
  if (state_ == STATE_SUPER_CHAMPION) {
    dispatchEvent(CLOSE_CHAMPION_EVENT);
    return playLoop(SoundEnum::GALLERY_SUPERCHAMP);
  }
  if (state_ != STATE_CHAMPION) return;
  inTransition_ = true;
  state(STATE_SUPER_CHAMPION);
  ring_->hideAway({ring_->guard});
  ring_->hideAway({ring_->slots.begin(), ring_->slots.end()});
  ring_->superChampion->touchable(true);
  if (!done) done = {this, &MapChampion::onSuperChampionShown};
  clock_->delayCall({this, [this, done] { ring_->zoomOut(selected_, ZOOM, done); }}, ICONS_LEAVE);
}

void MapChampion::close() {
  if (state_ == STATE_FRAME && !inTransition_) return;
  stopEverything();
  inTransition_ = true;
  if (state_ == STATE_FRAME) return leaveSuperChampion();  // it was only about to open
  cost_->visible(false);
  for (const auto& slot : ring_->slots) ring_->remove(slot);
  ring_->remove(ring_->guard);
  if (state_ == STATE_CHAMPION) ring_->zoomOut(-1, ICONS_LEAVE, nullptr);
  ring_->hideAway({ring_->champions.begin(), ring_->champions.end()});
  ring_->superChampion->touchable(false);
  auto leaves = run(*clock_, *ring_->superChampion, SUPER_APPEARS, "easeInBack");
  leaves->delay(ICONS_LEAVE).scale(0.3).alpha(0.5);
  leaves->onComplete = {this, &MapChampion::leaveSuperChampion};
}

void MapChampion::leaveSuperChampion() {
  ring_->superChampion->visible(false);
  state(STATE_FRAME);
  run(*clock_, *ring_->background, WALLPAPER_GROWS, "easeOut")->scale(1);
  auto comes = run(*clock_, *seat_, CHAIR_LEAVES, "easeOutBack");
  comes->delay(BEFORE_OPENING).y(0);
  comes->onComplete = {this, &MapChampion::onClosed};
}

void MapChampion::onClosed() {
  ring_->background->opened(false);
  releaseAvatars();
  endStep();
}

void MapChampion::releaseAvatars() {
  if (!level_) return;
  auto& avatars = AvatarCreator::instance();
  for (const auto& champion : level_->champions) avatars.disposeAvatarTexture(champion->avatar);
  avatars.disposeAvatarTexture(level_->superChampion->avatar);
}

void MapChampion::endStep() {
  inTransition_ = !ring_->appearing().complete();
  if (inTransition_) return;
  if (std::exchange(updateWaits_, false)) update();
  if (!announcesMission_) dispatchEvent(AT_REST);
}

void MapChampion::whenIconsAreThere(Callback<> next) {
  if (ring_->appearing().complete()) return next();
  afterAppearing_ = std::move(next);
}

void MapChampion::onAppearComplete() {
  const std::string shown = ring_->appearing().animName;
  const bool waits = shown == "showQuestionIcons" ? tutorial_->hasPopupForMethod("appearQuestionIconsHandler")
                     : shown == "showChampionIcons"
                         ? tutorial_->hasPopupForMethod("appearChampionIconsHandler")
                         : true;
  if (shown == "showChampionIcons" && !waits) tutorial_->handleListenersOnAppearComplete();
  ring_->appearing().clear();
  playLoop(SoundEnum::MAP_CHAMPION);
  updateCostView();
  endStep();
  std::exchange(afterAppearing_, nullptr)();
}

void MapChampion::completeAppearPool() {
  if (unlocksChampion_) {  // nobody sees it any more
    stopEverything();
    state(STATE_SUPER_CHAMPION);
    putRing();
    return dispatchEvent(OPEN_NEW_CHAMPION_ANIMATION_COMPLETE);
  }
  if (ring_->appearing().complete()) return;
  ring_->appearing().clear();
  inTransition_ = updateWaits_ = false;  // the next update() brings whoever is missing
}

void MapChampion::update() {
  if (inTransition_) {
    updateWaits_ = true;
    return;
  }
  if (state_ != STATE_FRAME) showChampionIcons();
  if (state_ == STATE_CHAMPION) showChampionContent(BEFORE_ICONS);
  updateCostView();
}

void MapChampion::updateCostView() {
  if (!cost_) return;
  const int champion = state_ == STATE_SUPER_CHAMPION ? SUPER : selected_;
  const int cost = state_ == STATE_FRAME || !Tutorial::conditions().energyPanelVisible()
                       ? 0
                       : LevelStatus::duelCost(levelIndex_, champion);
  if (cost > 0) cost_->text(std::to_string(cost));
  cost_->visible(cost > 0);
}

void MapChampion::stopEverything() {
  if (flow_) flow_->stop();
  clock_->clear();
  ring_->appearing().clear();
  afterAppearing_ = nullptr;
  inTransition_ = updateWaits_ = lightComesOn_ = unlocksChampion_ = announcesMission_ = false;
}

void MapChampion::reset() {
  stopEverything();
  if (visible()) {
    ring_->removeIcons();
    ring_->unzoom();
    seat_->y(0);
    ring_->background->scale(1);
    ring_->background->opened(false);
    if (cost_) cost_->visible(false);
    releaseAvatars();
  }
  levelIndex_ = 0;
}

}  // namespace quorbel
