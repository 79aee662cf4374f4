#include "levels/level/MapChampion.h"

#include "core/Constants.h"
#include "core/MainScreens.h"
#include "core/Music.h"
#include "core/SoundEnum.h"
#include "levels/LevelSystem.h"
#include "levels/PopupQueue.h"
#include "levels/level/LevelStatus.h"
#include "levels/level/OpenChampionScreenFlow.h"
#include "levels/level/SeatedFigures.h"
#include "levels/level/championFace.h"
#include "stage/Stage.h"

namespace quorbel {

PopupQueue& MapChampion::popupQueue() {
  static const auto queue = make<PopupQueue>(MainScreens::MAP);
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
  icons_ = make<LevelIcons>(ring_, touches_, clock_);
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
  icons_->level(position, level_);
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
    if (const auto face = superChampionFace(beside); !face.empty()) SeatedFigures::inst().prepare(face);
  }
}

void MapChampion::setEnabled(bool enabled, bool withAnimation) {
  enabled_ = enabled;
  if (seat_->unlocks(*clock_)) return;
  if (enabled && withAnimation) return seat_->unlock(*clock_);
  seat_->setEnabled(enabled);
}

void MapChampion::refuse() {
  seat_->rattle(*clock_);
  LevelTouches::refuse(Constants::CANNOT_PLAY_SC_TEXT);
}

void MapChampion::award(bool now) {
  if (now)
    seat_->award(*clock_);
  else
    seat_->won(false);
}

void MapChampion::prepareIcons() {
  if (!ring_->superChampion) {
    ring_->makeIcons();
    touches_->attach(*ring_, *tutorial_);
    const LevelLayout& layout = ring_->layout;
    cost_ = make<CostView>();
    cost_->scale(layout.superChampionScale);
    const double disc = cost_->height();  // the number's, beside a card
    cost_->place(layout.price.x - disc / 2, layout.price.y - disc / 2);
    cost_->touchable(false);
    cost_->visible(false);
    addChild(cost_);
  }
  icons_->takeFaces();
}

void MapChampion::showChampionIcons() {
  icons_->showChampionIcons(state_ == STATE_SUPER_CHAMPION, step_ == Step::UNLOCKS);
  tutorial_->removeListenersFromChampions();
}

void MapChampion::updateCostView() {
  if (!cost_) return;
  const int champion = state_ == STATE_SUPER_CHAMPION ? LevelIcons::SUPER : selected_;
  const int cost = state_ == STATE_FRAME || !tutorial_->conditions().energyPanelVisible()
                       ? 0
                       : LevelStatus::duelCost(levelIndex_, champion);
  if (cost > 0) cost_->text(std::to_string(cost));
  cost_->visible(cost > 0);
}

void MapChampion::update() {
  updateWaits_ = inTransition();
  if (!updateWaits_) refresh();
}

void MapChampion::refresh() {
  if (state_ != STATE_FRAME) showChampionIcons();
  if (state_ == STATE_CHAMPION) showChampionContent();
  updateCostView();
  popupQueue().pop(state_);
}

void MapChampion::onAppearComplete() {
  const std::string shown = ring_->appearing().animName;
  if (shown == LevelIcons::SLOTS) tutorialSpeaks("appearQuestionIconsHandler");
  if (shown == LevelIcons::RING && !tutorialSpeaks("appearChampionIconsHandler"))
    tutorial_->handleListenersOnAppearComplete();
  ring_->appearing().clear();
  Music::play(SoundEnum::MAP_CHAMPION);
  updateCostView();
  endMove();
  std::exchange(afterAppearing_, nullptr)();
}

bool MapChampion::tutorialSpeaks(const char* step) {
  return tutorial_->hasPopupForMethod(step, {{"openNextLevelAnimation", step_ == Step::UNLOCKS}});
}

void MapChampion::whenIconsAreThere(Callback<> next) {
  if (ring_->appearing().complete()) return next();
  afterAppearing_ = std::move(next);
}

// The page rests once the icons have arrived; while it unlocks somebody the next move follows.
void MapChampion::endMove() {
  if (!ring_->appearing().complete()) return;
  if (step_ == Step::MOVES) step_ = Step::RESTS;
  if (std::exchange(updateWaits_, false)) refresh();
  if (step_ != Step::ANNOUNCES) dispatchEvent(AT_REST);
}

void MapChampion::completeAppearPool() {
  if (step_ == Step::UNLOCKS) {  // nobody sees it any more
    stopEverything();
    state(STATE_SUPER_CHAMPION);
    putRing();
    return dispatchEvent(OPEN_NEW_CHAMPION_ANIMATION_COMPLETE);
  }
  if (ring_->appearing().complete()) return;
  ring_->appearing().clear();
  step_ = Step::RESTS;
  updateWaits_ = false;  // the next update() brings whoever is missing
}

void MapChampion::stopEverything() {
  if (flow_) flow_->stop();
  clock_->clear();
  ring_->appearing().clear();
  afterAppearing_ = nullptr;
  step_ = Step::RESTS;
  updateWaits_ = false;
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
    icons_->releaseFaces();
  }
  levelIndex_ = 0;
}

}  // namespace quorbel
