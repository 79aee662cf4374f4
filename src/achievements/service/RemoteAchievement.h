#pragma once

#include <string>
#include <vector>

namespace quorbel {

// What the phone's game service has stored about one step of a badge.
struct RemoteAchievement {
  std::string id;
  double percent = 0;  // 0 to 1
  bool isComplete = false;
};
using RemoteAchievements = std::vector<RemoteAchievement>;

}  // namespace quorbel
