#pragma once

#include "stage/Geometry.h"

namespace quorbel {

// Where everything stands on an opened level, on any device. Six places lie around the middle: 0 to 2 below
// it from left to right, 3 to 5 above it from right to left. The champions stand there around the super
// champion, and the question slots around the selected champion.
struct LevelLayout {
  LevelLayout(double stageWidth, double stageHeight);

  Point centre;
  double scale;  // of the ring and all icons; 1 on the usual phone
  double superChampionScale, championScale, selectedScale;
  Point price;  // of a duel; it stands on the rim of the icon in the middle

  static constexpr double ZOOM = 1.4;  // enlarges the whole page while a champion is selected
  Point champion(int place) const;
  // Where the champion from this place moves when he is selected. The zoom brings that point to the middle.
  Point selected(int place) const;
  Point slot(int champion, int place) const;
  static constexpr int GUARD = 1;  // the mission button stands at this place, a little higher
  Point guard(int champion) const;

 private:
  Point around(Point middle, int place, double across, double down) const;
};

}  // namespace quorbel
