#pragma once

#include <cstdint>
#include <memory>
#include <string>

namespace quorbel {

// One step of a badge, as screens show it.
struct AchVO {
  std::string id, name, description, quip;
  std::string texture;  // a picture's name, or an avatar text
  std::uint32_t color = 0xFFFFFF;
  double percent = 0;  // the progress, from 0 to 1
  // When the step was earned, in milliseconds since 1970. Before that, the badge's place in the list.
  double order = 0;
  int target = 0, value = 0;
  int step = 0;             // counted from 1; 0: the badge has only one step
  bool isOneTime = false;   // there is no progress to show, only whether the badge is earned
  bool showExclam = false;  // the player has earned the step but not seen it yet

  bool isReached() const { return percent >= 1; }
  std::string title() const;  // the name in one line
};
using AchVOPtr = std::shared_ptr<AchVO>;

}  // namespace quorbel
