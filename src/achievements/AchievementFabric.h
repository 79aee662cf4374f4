#pragma once

#include <memory>
#include <vector>

#include "achievements/Achievement.h"

namespace quorbel {

using AchievementPtr = std::shared_ptr<Achievement>;

// Makes the badges from their definitions in the assets. A badge of an unknown kind is logged and left out.
struct AchievementFabric {
  static std::vector<AchievementPtr> all();
};

}  // namespace quorbel
