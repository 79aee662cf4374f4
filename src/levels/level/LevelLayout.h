#pragma once

#include "stage/Geometry.h"

namespace quorbel {

// Where everything stands on an opened level, whatever the device. Places 0 to 2 lie below the middle, from
// left to right, 3 to 5 above it from right to left: the champions around the super champion, and the slots
// around the champion selected.
struct LevelLayout {
  LevelLayout(double stageWidth, double stageHeight);

  Point centre;
  double scale;  // of the ring and all icons; 1 on the usual phone
  double superChampionScale, championScale, selectedScale;
  Point price;  // of a duel, on the rim of whoever is in the middle

  static constexpr double ZOOM = 1.4;  // of the whole page, on the champion selected
  Point champion(int place) const;
  Point selected(int place) const;  // where that champion moves, to become the middle of the screen
  Point slot(int champion, int place) const;
  static constexpr int GUARD = 1;  // the mission button's place, a little higher
  Point guard(int champion) const;

 private:
  Point around(Point middle, int place, double across, double down) const;
};

}  // namespace quorbel
