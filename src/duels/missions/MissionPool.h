#pragma once

#include <map>

#include "duels/missions/BaseMission.h"

namespace quorbel {

// Holds one object for each kind of objective, and makes it when it is first needed.
class MissionPool {
 public:
  using Objective = std::shared_ptr<BaseMission>;
  Objective getMission(const MissionVO& definition);  // null for an unknown kind

 private:
  std::map<int, Objective> made_;
};

}  // namespace quorbel
