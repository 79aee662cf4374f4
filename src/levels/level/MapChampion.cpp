#include "levels/level/MapChampion.h"

#include "core/Game.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "levels/PopupQueue.h"
#include "levels/level/OpenChampionScreenFlow.h"
#include "levels/level/SeatedFigures.h"
#include "levels/level/championFace.h"
#include "stage/Stage.h"

namespace quorbel {

PopupQueue& MapChampion::popupQueue() {
  static const auto queue = make<PopupQueue>("MapScreen");
  return *queue;
}

MapChampion::MapChampion(std::string name) { this->name(std::move(name)); }

void MapChampion::build() {
  popupQueue();  // listens from now on
  addEventListener(ADDED_TO_STAGE, {this, &MapChampion::addedToStageHandler});
  addEventListener(REMOVED_FROM_STAGE, {this, &MapChampion::removedFromStageHandler});
  tutorial_ = make<TutorialMapChampionController>();
  touches_ = make<LevelTouches>(*this);
  ring_ = make<LevelRing>(clock_);
  ring_->appearing().addEventListener(AnimationPool::COMPLETE, {this, &MapChampion::onAppearComplete});
  seat_ = make<LevelSeat>(ring_->layout.superChampionScale);
  addChildren(ring_, seat_);
}

void MapChampion::addedToStageHandler() { Stage::current()->clock()->add(clock_); }

// A step that isn't over stands still until the map comes back.
void MapChampion::removedFromStageHandler() {
  completeAppearPool();
  Stage::current()->clock()->remove(clock_.get());
}

std::string MapChampion::schampionName() const {
  return enabled_ && level_ ? level_->superChampion->name : std::string();
}

std::shared_ptr<MapAvatarIcon> MapChampion::selectedChampionIcon() const {
  return selected_ < 0 ? nullptr : ring_->champions[std::size_t(selected_)];
}

void MapChampion::state(int v) {
  const bool changed = std::exchange(state_, v) != v;
  popupQueue().pop(v);
  dispatchEvent(CHANGE);
  if (changed) dispatchEvent(CHANGE_STATE);
}

void MapChampion::setLevelIndex(int position, bool canLoadAvatars) {
  if (position == levelIndex_ || position < 0) return;
  levelIndex_ = position;
  level_ = LevelSystem::inst().getLevel(position);
  if (level_) ring_->background->update(BackgroundPattern::ofPage(position).style(), position);
  updateChampionAvatarForFrameState(canLoadAvatars);
  state(STATE_FRAME);
}

void MapChampion::updateChampionAvatarForFrameState(bool canLoadAvatars) {
  visible(level_ != nullptr);
  if (!level_) return;
  seat_->show(superChampionFace(levelIndex_), canLoadAvatars);
  seat_->won(LevelSystem::inst().canPlayWithSuperChampion(levelIndex_) == Playable::DONE);
  for (const int beside : {levelIndex_ - 1, levelIndex_ + 1}) {
    if (const auto face = superChampionFace(beside); !face.empty()) SeatedFigures::instance().prepare(face);
  }
}

void MapChampion::setEnabled(bool enabled, bool withAnimation) {
  enabled_ = enabled;
  if (lightComesOn_) return;
  if (!enabled || !withAnimation) return seat_->setEnabled(enabled);
  lightComesOn_ = true;
  seat_->unlock(*clock_, {this, [this] { lightComesOn_ = false; }});
}

void MapChampion::award(bool now) { now ? seat_->award(*clock_) : seat_->won(false); }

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

bool MapChampion::tutorialSpeaks(const char* step) {
  return tutorial_->hasPopupForMethod(step, {{"openNextLevelAnimation", unlocksChampion_}});
}

void MapChampion::onAppearComplete() {
  const std::string shown = ring_->appearing().animName;
  if (shown == SLOTS) tutorialSpeaks("appearQuestionIconsHandler");
  if (shown == RING && !tutorialSpeaks("appearChampionIconsHandler"))
    tutorial_->handleListenersOnAppearComplete();
  ring_->appearing().clear();
  if (!Game::loopSound().isPlaying(SoundEnum::MAP_CHAMPION)) Game::playMusic(SoundEnum::MAP_CHAMPION);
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
  popupQueue().pop(state_);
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
    seat_->stand(false);
    seat_->hold(*clock_, false);
    ring_->background->scale(1);
    ring_->background->opened(false);
    if (cost_) cost_->visible(false);
    releaseAvatars();
  }
  levelIndex_ = 0;
}

}  // namespace quorbel
