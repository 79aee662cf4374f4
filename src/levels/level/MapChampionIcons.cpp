// What an opened level's page shows of the player's progress.
#include <algorithm>

#include "levels/LevelSystem.h"
#include "levels/level/LevelStatus.h"
#include "levels/level/MapChampion.h"
#include "levels/level/championFace.h"
#include "player/avatar/AvatarCreator.h"
#include "stage/Stage.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double AFTER_GUARD = 0.5;         // seconds, until the mission has left
constexpr double LANDS = 0.3, STARS = 1.4;  // a token that pops in: after seconds, and how many stars fly
}  // namespace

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
  auto& avatars = AvatarCreator::instance();
  const LevelStatus status = LevelStatus::of(levelIndex_);
  std::vector<std::string> faces;
  for (int i = 0; i < SUPER; ++i)
    faces.push_back(
        championFace(*level_->champions[std::size_t(i)], status.champions[std::size_t(i)].completed));
  faces.push_back(superChampionFace(levelIndex_));
  avatars.drawAhead(faces);
  for (int i = 0; i <= SUPER; ++i) {
    const ChampionVO& champion = i == SUPER ? *level_->superChampion : *level_->champions[std::size_t(i)];
    const auto& icon = i == SUPER ? ring_->superChampion : ring_->champions[std::size_t(i)];
    icon->name(champion.name);
    const std::string& face = faces[std::size_t(i)];
    icon->setTexture(avatars.getAvatarTexture(face, {icon.get(), &MapAvatarIcon::updateTexture}), face);
  }
  ring_->superChampion->status(LevelSystem::inst().canPlayWithSuperChampion(levelIndex_));
}

// In the ring, whoever isn't there yet pops in; with a champion selected only their marks change.
void MapChampion::showChampionIcons() {
  const LevelStatus status = LevelStatus::of(levelIndex_, unlocksChampion_);
  ring_->arm(RING);
  for (int i = 0; i < SUPER; ++i) {
    const auto& champion = status.champions[std::size_t(i)];
    const auto& icon = ring_->champions[std::size_t(i)];
    if (state_ == STATE_SUPER_CHAMPION && !ring_->isShown(*icon))
      ring_->queue(icon, ring_->layout.champion(i));
    icon->isLocked(champion.isLocked);
    icon->completed(champion.completed);
    icon->changeFace(championFace(*level_->champions[std::size_t(i)], champion.completed));
    icon->status(champion.status);
    touches_->hearChampion(i, champion.isLocked);
  }
  tutorial_->removeListenersFromChampions();
  ring_->superChampion->changeFace(superChampionFace(levelIndex_));
  ring_->superChampion->status(status.superChampion);
  if (state_ == STATE_SUPER_CHAMPION) {
    const auto beaten = std::count_if(status.champions.begin(), status.champions.end(),
                                      [](const auto& champion) { return champion.completed; });
    ring_->won(int(beaten), status.superChampion == Playable::NOW);
  }
  ring_->popIn(BEFORE_ICONS);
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

// A mission stands before the champion until it is accomplished or skipped.
bool MapChampion::isGuarded() {
  const int id = level_->champions[std::size_t(selected_)]->missionID;
  Missions& missions = ProgressManager::missions();
  return !tutorial_->inProgress() && missions.getMission(id) &&
         LevelSystem::inst().getProgressForChampion(levelIndex_, selected_).empty() &&
         missions.getProgress(id, levelIndex_, selected_)->progress < MissionProgressVO::ACCOMPLISHED;
}

void MapChampion::showQuestionIcons(double delay) {
  const auto points = LevelStatus::slots(levelIndex_, selected_);
  const bool wasHere = ring_->isShown(*ring_->slots[0]);
  ring_->arm(SLOTS);
  for (int i = 0; i < int(points.size()); ++i) {
    const auto& slot = ring_->slots[std::size_t(i)];
    const int value = points[std::size_t(i)];
    const bool isNew = !ring_->isShown(*slot);
    const bool grows = !isNew && value > slot->points();
    slot->setPoints(value, 0, grows);
    if (grows) ring_->strike(slot);
    if (!isNew) continue;
    slot->index(i);
    ring_->queue(slot, ring_->layout.slot(selected_, i));
    if (wasHere && value > 0)  // it was won just now
      clock_->delayCall({slot.get(), [slot = slot.get()] { celebrate(*slot, STARS); }}, delay + LANDS);
  }
  lightSlots(points);
  ring_->popIn(delay);
}

void MapChampion::lightSlots(const std::vector<int>& points) {
  const auto won = std::count_if(points.begin(), points.end(), [](int value) { return value > 0; });
  ring_->won(int(won), selectedChampionIcon()->status() == Playable::NOW);
}

void MapChampion::showMissionButton(double delay) {
  announcesMission_ = false;
  if (state_ != STATE_CHAMPION || ring_->isShown(*ring_->guard)) return;
  ring_->arm("showMissionButton");
  ring_->queue(ring_->guard, ring_->layout.guard(selected_));
  ring_->won(0, false);
  ring_->next(LevelLayout::GUARD);
  ring_->popIn(delay);
}

void MapChampion::updateCostView() {
  if (!cost_) return;
  const int champion = state_ == STATE_SUPER_CHAMPION ? SUPER : selected_;
  const int cost = state_ == STATE_FRAME || !tutorial_->conditions().energyPanelVisible()
                       ? 0
                       : LevelStatus::duelCost(levelIndex_, champion);
  if (cost > 0) cost_->text(std::to_string(cost));
  cost_->visible(cost > 0);
}

void MapChampion::releaseAvatars() {
  if (!level_) return;
  auto& avatars = AvatarCreator::instance();
  for (const bool isBeaten : {false, true}) {
    for (const auto& champion : level_->champions)
      avatars.disposeAvatarTexture(championFace(*champion, isBeaten));
    avatars.disposeAvatarTexture(championFace(*level_->superChampion, isBeaten));
  }
  if (!ring_->superChampion) return;
  const TexturePtr blank = avatars.getAvatarTexture("");
  ring_->superChampion->setTexture(blank, "");
  for (const auto& icon : ring_->champions) icon->setTexture(blank, "");
}

}  // namespace quorbel
