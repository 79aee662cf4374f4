/*
 * Turns the player's saved progress into what the ring shows: faces, locks, points, bulbs and
 * icons that pop in. level() comes first, since the other methods work on the position or the
 * level it keeps. Status is read afresh in each method, so calling one again brings the icons up
 * to date. Icons enter by the ring's arm(), queue() and popIn(); those already seen are changed in
 * place.
 */
#include "levels/level/LevelIcons.h"

#include <algorithm>

#include "levels/LevelSystem.h"
#include "levels/level/LevelStatus.h"
#include "levels/level/championFace.h"
#include "player/avatar/AvatarCreator.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

namespace {
constexpr double LANDS = 0.3, STARS = 1.4;  // a token that pops in: after seconds, and how many stars fly
}  // namespace

void LevelIcons::level(int position, LevelPtr level) {
  position_ = position;
  level_ = std::move(level);
}

// Needs the ring's icons, so makeIcons() must have run. The list holds the six champions at 0 to 5
// and the super champion at 6, the order in which the second loop reads it.
void LevelIcons::takeFaces() {
  auto& avatars = AvatarCreator::instance();
  const LevelStatus status = LevelStatus::of(position_);
  std::vector<std::string> faces;
  for (int i = 0; i < SUPER; ++i)
    faces.push_back(
        championFace(*level_->champions[std::size_t(i)], status.champions[std::size_t(i)].completed));
  faces.push_back(superChampionFace(position_));
  avatars.drawAhead(faces);
  for (int i = 0; i <= SUPER; ++i) {
    const ChampionVO& champion = i == SUPER ? *level_->superChampion : *level_->champions[std::size_t(i)];
    const auto& icon = i == SUPER ? ring_->superChampion : ring_->champions[std::size_t(i)];
    icon->name(champion.name);
    const std::string& face = faces[std::size_t(i)];
    icon->setTexture(avatars.getAvatarTexture(face, {icon.get(), &MapAvatarIcon::updateTexture}), face);
    if (i < SUPER) icon->isLocked(status.champions[std::size_t(i)].isLocked);
  }
  ring_->superChampion->status(LevelSystem::inst().canPlayWithSuperChampion(position_));
}

void LevelIcons::releaseFaces() {
  if (!level_) return;
  auto& avatars = AvatarCreator::instance();
  // Both looks are given back, because a champion may have been beaten after takeFaces() asked for
  // the face of an unbeaten one.
  for (const bool isBeaten : {false, true}) {
    for (const auto& champion : level_->champions)
      avatars.disposeAvatarTexture(championFace(*champion, isBeaten));
    avatars.disposeAvatarTexture(championFace(*level_->superChampion, isBeaten));
  }
  // The faces above go by the level alone; what follows needs icons, which are null until
  // makeIcons().
  if (!ring_->superChampion) return;
  const TexturePtr blank = avatars.getAvatarTexture("");
  ring_->superChampion->setTexture(blank, "");
  for (const auto& icon : ring_->champions) icon->setTexture(blank, "");
  // The places in the ring hold these faces too, so they are emptied after the icons got the blank
  // one.
  ring_->hollows(Hollow::Shows::NOTHING);
}

void LevelIcons::showChampionIcons(bool inRing, bool beforeUnlock) {
  const LevelStatus status = LevelStatus::of(position_, beforeUnlock);
  // This also drops what an earlier call left waiting. If nothing is queued below, popIn() does
  // nothing.
  ring_->arm(RING, *ring_->superChampion);
  for (int i = 0; i < SUPER; ++i) {
    const auto& champion = status.champions[std::size_t(i)];
    const auto& icon = ring_->champions[std::size_t(i)];
    if (inRing && !ring_->isShown(*icon)) ring_->queue(icon, ring_->layout.champion(i));
    icon->isLocked(champion.isLocked);
    icon->completed(champion.completed);
    icon->changeFace(championFace(*level_->champions[std::size_t(i)], champion.completed));
    icon->status(champion.status);
    touches_->hearChampion(i, champion.isLocked);
  }
  ring_->superChampion->changeFace(superChampionFace(position_));
  ring_->superChampion->status(status.superChampion);
  if (inRing) {
    const auto beaten = std::count_if(status.champions.begin(), status.champions.end(),
                                      [](const auto& champion) { return champion.completed; });
    // The count is also the index of the next place to light: with 2 beaten, the lamps turn to
    // place 2, the third.
    ring_->won(int(beaten), status.superChampion == Playable::NOW);
  }
  ring_->popIn(DELAY);
}

std::shared_ptr<MapAvatarIcon> LevelIcons::toUnlock() const {
  const LevelStatus status = LevelStatus::of(position_);
  for (const auto& icon : ring_->champions) {
    // Compares the look of the icon with the progress: an icon drawn with `beforeUnlock` is still
    // locked while the fresh status no longer is. The first such champion in ring order is
    // returned.
    if (icon->isLocked() && !status.champions[std::size_t(icon->index())].isLocked) return icon;
  }
  return nullptr;
}

void LevelIcons::showQuestionIcons(int champion, double delay) {
  const auto points = LevelStatus::slots(position_, champion);
  // Read before the loop, which shows the first slot itself. It tells slots that join a row
  // already on the stage from a row that appears as a whole.
  const bool wasHere = ring_->isShown(*ring_->slots[0]);
  ring_->arm(SLOTS, *ring_->champions[std::size_t(champion)]);
  for (int i = 0; i < int(points.size()); ++i) {
    const auto& slot = ring_->slots[std::size_t(i)];
    const int value = points[std::size_t(i)];
    const bool isNew = !ring_->isShown(*slot);
    // A slot seen with 1 point that now has 3 is struck; one that pops in with 3 isn't, as there
    // was nothing to grow from.
    const bool grows = !isNew && value > slot->points();
    slot->setPoints(value, 0, grows);
    if (grows) ring_->strike(slot);
    if (!isNew) continue;
    slot->index(i);
    ring_->queue(slot, ring_->layout.slot(champion, i));
    if (wasHere && value > 0)  // it was won just now
      clock_->delayCall({slot.get(), [slot = slot.get()] { celebrate(*slot, STARS); }}, delay + LANDS);
  }
  lightSlots(champion);
  ring_->popIn(delay);
}

// Places the slots at their full size, where queue() would start them tiny and hidden. The bulbs
// are left as they are; lightSlots() sets them.
void LevelIcons::putQuestionIcons(int champion) {
  const auto points = LevelStatus::slots(position_, champion);
  for (int i = 0; i < int(points.size()); ++i) {
    const auto& slot = ring_->slots[std::size_t(i)];
    slot->setPoints(points[std::size_t(i)], 0, false);
    slot->index(i);
    ring_->put(slot, ring_->layout.slot(champion, i), ring_->layout.championScale);
  }
}

void LevelIcons::lightSlots(int champion) {
  const auto points = LevelStatus::slots(position_, champion);
  // Counts slots with points, not the points: 3, 1, 0, 0, 0, 0 gives 2. The duel that may be
  // waiting here is the one with the selected champion.
  const auto won = std::count_if(points.begin(), points.end(), [](int value) { return value > 0; });
  ring_->won(int(won), ring_->champions[std::size_t(champion)]->status() == Playable::NOW);
}

void LevelIcons::showMissionButton(int champion) {
  ring_->arm("showMissionButton", *ring_->champions[std::size_t(champion)]);
  ring_->queue(ring_->guard, ring_->layout.guard(champion));
  ring_->popIn(DELAY);
}

}  // namespace quorbel
