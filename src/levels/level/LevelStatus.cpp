#include "levels/level/LevelStatus.h"

#include <algorithm>

#include "core/Constants.h"
#include "levels/LevelSystem.h"

namespace quorbel {

namespace {

constexpr int CHAMPIONS = Constants::CHAMPIONS_COUNT_IN_LEVEL, SUPER = CHAMPIONS;  // his index
constexpr int SLOTS = Constants::QUESTIONS_COUNT_IN_SET;

// As many as were played, and one more once the last of them is won.
int reached(const std::vector<int>& results) {
  return int(results.size()) + (results.empty() || results.back() > 0 ? 1 : 0);
}

}  // namespace

LevelStatus LevelStatus::of(int position, bool beforeUnlock) {
  const auto& levels = LevelSystem::inst();
  const auto duels = levels.getProgressForLevel(position);
  const int unlocked = std::min(reached(duels) - (beforeUnlock ? 1 : 0), CHAMPIONS);
  LevelStatus status;
  for (int i = 0; i < CHAMPIONS; ++i) {
    Champion& champion = status.champions[std::size_t(i)];
    champion.isLocked = i >= unlocked;
    champion.completed = i < int(duels.size()) && duels[std::size_t(i)] > 0;
    if (!champion.isLocked && !champion.completed) champion.status = levels.canPlayWithChampion(position, i);
  }
  status.superChampion = levels.canPlayWithSuperChampion(position);
  return status;
}

std::vector<int> LevelStatus::slots(int position, int championIndex) {
  auto points = LevelSystem::inst().getProgressForChampion(position, championIndex);
  points.resize(std::size_t(std::min(reached(points), SLOTS)));
  return points;
}

int LevelStatus::duelCost(int position, int championIndex) {
  const auto& levels = LevelSystem::inst();
  const bool isSuper = championIndex == SUPER;
  const int answer = isSuper ? levels.canPlayWithSuperChampion(position)
                             : levels.canPlayWithChampion(position, championIndex);
  if (answer != Playable::NOW || int(levels.getProgressForLevel(position).size()) <= championIndex) return 0;
  return Constants::gameNumber(isSuper ? GameConst::PARAM_COST_DEFY_SC : GameConst::PARAM_COST_DEFY_C);
}

}  // namespace quorbel
