#pragma once

#include <cstdint>
#include <string>
#include <vector>

namespace quorbel {

// One step of a badge.
struct AchievementTarget {
  int threshold = 0;
  std::uint32_t color = 0;
  std::string serviceID;  // the step's id in the phone's game service
};

// What assets/badges says about a badge, whatever its kind.
struct AchievementDefinition {
  std::string id, name, description, quip, texture = "empty";
  int order = 0;                           // its place in the list
  bool isOneTime = false;                  // it has one step and no progress to show on the way there
  bool reportOnComplete = false;           // the game service is only told of earned steps, not of progress
  std::vector<AchievementTarget> targets;  // ascending
};

}  // namespace quorbel
