#pragma once

#include <map>

#include "duels/missions/BaseMission.h"

namespace quorbel {

// The kinds of objectives, each made when it is first needed.
class MissionPool {
 public:
  using Objective = std::shared_ptr<BaseMission>;
  Objective getMission(const MissionVO& definition);  // none for an unknown goal

 private:
  std::map<int, Objective> made_;
};

}  // namespace quorbel
