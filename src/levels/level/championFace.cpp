/*
 * Chooses the mood in which a champion's avatar is shown: his own until he is beaten, then one of
 * four picked by his id.
 */
#include "levels/level/championFace.h"

#include "levels/LevelSystem.h"
#include "player/avatar/Mood.h"

namespace quorbel {

std::string championFace(const ChampionVO& champion, bool isBeaten) {
  constexpr Mood BEATEN[] = {Mood::Impressed, Mood::GoodLoser, Mood::Sulky, Mood::Surprised};
  // The id 6 gives 6 % 4 = 2, so Sulky each time.
  return inMood(champion.avatar, isBeaten ? BEATEN[std::size_t(champion.id) % std::size(BEATEN)] : Mood::Own);
}

std::string superChampionFace(int position) {
  const auto& levels = LevelSystem::inst();
  const auto level = levels.getLevel(position);
  return level ? championFace(*level->superChampion,
                              levels.canPlayWithSuperChampion(position) == Playable::DONE)
               : "";
}

}  // namespace quorbel
