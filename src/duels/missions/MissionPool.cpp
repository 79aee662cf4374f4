#include "duels/missions/MissionPool.h"

#include "duels/missions/GainPointsWithAnswerModes.h"
#include "duels/missions/GoodAnswerInARowMission.h"
#include "duels/missions/GoodAnswersMission.h"

namespace quorbel {

namespace {

MissionPool::Objective objective(int goal) {
  switch (goal) {
    case GainPointsMission::TASK:
      return std::make_shared<GainPointsMission>();
    case GoodAnswerInARowMission::TASK:
      return std::make_shared<GoodAnswerInARowMission>();
    case GoodAnswersMission::TASK:
      return std::make_shared<GoodAnswersMission>();
    case GainPointsWithAnswerModes::TASK:
      return std::make_shared<GainPointsWithAnswerModes>();
    default:
      return nullptr;
  }
}

}  // namespace

MissionPool::Objective MissionPool::getMission(const MissionVO& definition) {
  Objective& kept = made_[definition.goal];
  if (!kept) kept = objective(definition.goal);
  return kept;
}

}  // namespace quorbel
