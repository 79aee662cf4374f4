#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// Makes the golden podium for the person or thing that a result screen is about. `foot` is the place where it
// stands on the upper step. The bulbs of the podium are out after a defeat.
inline ImagePtr podiumBelow(Point foot, double scale, bool isLit) {
  constexpr double STEP = 61;  // the middle of the upper step, in the picture
  constexpr std::uint32_t DULL = 0x9A94B4;
  auto made = picture("podium", scale);
  made->place(foot.x - made->width() / 2, foot.y - STEP * scale);
  if (!isLit) made->color(DULL);
  made->touchable(false);
  return made;
}

// Makes larger steps that lead from the podium down to the floor, which begins further down on a low stage.
// The podium hides where they begin.
inline ImagePtr stepsBelow(const Image& podium, double floor) {
  constexpr double TOP = 48, FOOT = 98, DEEP = 50;  // TOP, FOOT: the middles of both edges, in the picture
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
