#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// The golden podium below whom or what a game's end is about; its bulbs are out after a defeat. What has its
// feet at `foot` stands on the upper step.
inline ImagePtr podiumBelow(Point foot, double scale, bool isLit) {
  constexpr double STEP = 61;  // its middle, in the picture
  constexpr std::uint32_t DULL = 0x9A94B4;
  auto made = picture("podium", scale);
  made->place(foot.x - made->width() / 2, foot.y - STEP * scale);
  if (!isLit) made->color(DULL);
  made->touchable(false);
  return made;
}

}  // namespace quorbel
