/*
 * Computes positions and sizes from the stage's size alone. Every place comes from around(), which
 * turns an index into an angle and stretches the circle across and down; slots use it a second
 * time, about the point where the selected champion stands.
 */
#include "levels/level/LevelLayout.h"

#include <algorithm>
#include <cmath>

#include "player/avatar/BaseAvatarIcon.h"

namespace quorbel {

namespace {

constexpr double RADIUS = 325, FURTHER = 1.07;  // the places straight above and below
// In degrees by place. As y grows downwards, 90 lies straight below the middle and -90 straight
// above.
constexpr double ANGLES[] = {130, 90, 50, -50, -90, -130};
constexpr double ICON = 0.7, ICON_WIDTH = BaseAvatarIcon::BORDER_WIDTH * ICON,
                 ICON_HEIGHT = BaseAvatarIcon::BORDER_HEIGHT * ICON;
// The factor is the cosine of 50 degrees, the angle of the outermost places; it must change along
// with ANGLES.
constexpr double RING_WIDTH = 2 * RADIUS * 0.6427876, RING_HEIGHT = 2 * RADIUS * FURTHER;  // between middles
constexpr double WIDEST = 0.98, HIGHEST = 0.82;  // parts of the stage that the ring may take

}  // namespace

// The smallest limit wins and 1 is the most. The initializers build on one another, so the header
// must declare centre and scale before the other scales, and price last.
LevelLayout::LevelLayout(double stageWidth, double stageHeight)
    : centre{stageWidth / 2, stageHeight / 2},
      scale(std::min({1.0, WIDEST * stageWidth / (RING_WIDTH + ICON_WIDTH),
                      HIGHEST * stageHeight / (RING_HEIGHT + ICON_HEIGHT)})),
      superChampionScale(1.25 * scale),
      championScale(ICON * scale),
      selectedScale(0.875 * scale),
      price{centre.x + 0.83 * BaseAvatarIcon::BORDER_WIDTH / 2 * superChampionScale,
            centre.y + 0.3 * BaseAvatarIcon::BORDER_HEIGHT / 2 * superChampionScale} {}

Point LevelLayout::around(Point middle, int place, double across, double down) const {
  const double angle = ANGLES[place] * M_PI / 180, radius = RADIUS * scale;
  return {middle.x + std::cos(angle) * radius * across, middle.y + std::sin(angle) * radius * down};
}

Point LevelLayout::champion(int place) const {
  const double reach = place % 3 == 1 ? FURTHER : 1;
  return around(centre, place, reach, reach);
}

Point LevelLayout::selected(int place) const { return around(centre, place, 1.44, 1.625); }

Point LevelLayout::slot(int champion, int place) const {
  // With the page zoomed by 1.4, a slot's distance looks like 0.7 * 1.4 = 0.98 of a champion's, so
  // the slots nearly fill the places of the ring.
  const double reach = ICON * (place % 3 == 1 ? FURTHER : 1);
  return around(selected(champion), place, reach, reach);
}

Point LevelLayout::guard(int champion) const {
  const Point below = slot(champion, GUARD);
  return {below.x, below.y - 16 * scale};
}

}  // namespace quorbel
