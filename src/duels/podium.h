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

// On a low stage the floor begins further down: these larger steps lead there from the podium, which hides
// where they begin.
inline ImagePtr stepsBelow(const Image& podium, double floor) {
  constexpr double TOP = 48, FOOT = 98, DEEP = 50;  // the middles of both edges, in the picture
  constexpr double WIDER = 1.14;
  const double begin = podium.y() + FOOT * podium.scale();
  auto made = picture("podium", WIDER * podium.scale());
  made->scaleY((floor - begin) / (FOOT + DEEP - TOP));
  made->place(podium.x() - (made->width() - podium.width()) / 2, begin - TOP * made->scaleY());
  made->touchable(false);
  made->visible(begin + DEEP * podium.scale() < floor);
  return made;
}

}  // namespace quorbel
