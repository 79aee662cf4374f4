#pragma once

#include <cstdint>
#include <memory>
#include <string>

namespace quorbel {

// One target of a badge as it is shown.
struct AchVO {
  std::string id, name, description, quip;
  std::string texture;  // a picture's name, or an avatar text
  std::uint32_t color = 0xFFFFFF;
  double percent = 0;  // 0 to 1: reached
  // The moment it was reached, in milliseconds since 1970, or the badge's place in the list.
  double order = 0;
  int target = 0, value = 0;
  int step = 0;             // counted from 1; 0: the badge has only one
  bool isOneTime = false;   // there is nothing between 0 and 1 to show
  bool showExclam = false;  // reached, and not seen yet

  bool isReached() const { return percent >= 1; }
  std::string title() const;  // the name in one line
};
using AchVOPtr = std::shared_ptr<AchVO>;

}  // namespace quorbel
