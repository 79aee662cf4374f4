/*
 * Converts between pages, scroll values and places on the wall, whose pictures repeat after a
 * strip of three parts with four niches.
 */
#include "levels/map/CorridorPlan.h"

#include <algorithm>
#include <cmath>

#include "stage/Geometry.h"

namespace quorbel {

namespace {
constexpr double PART = 1024, STRIP = 3 * PART, BEFORE_FIRST = 50;
constexpr Point WALL_FIX_POINTS[] = {{48, 101}, {843, 121}, {1589, 101}, {2383, 121}};
}  // namespace

int CorridorPlan::pageAt(double at) const {
  // Adding 0.5 before floor() gives the nearest page; halfway counts as the next.
  return std::clamp(int(std::floor((at - scroll(0)) / pageWidth() + 0.5)), 0, pages - 1);
}

double CorridorPlan::limited(double at) const {
  return std::max(scroll(0) - BEFORE_FIRST, std::min(at, pages * pageWidth() - stageWidth_));
}

std::array<double, 3> CorridorPlan::parts(double scroll) const {
  std::array<double, 3> places;
  const double part = PART * scale_, strip = STRIP * scale_;
  for (std::size_t i = 0; i < places.size(); ++i) {
    const double before = double(i + 1) * part - scroll;  // of the right edge
    // Wraps each part into the range from -part to 2 * part. At the scale 1, scroll 0 gives 0,
    // 1024 and -1024; scroll 100 gives -100, 924 and 1948.
    places[i] = before - std::floor(before / strip) * strip - part;
  }
  return places;
}

double CorridorPlan::curtainX(int page) const {
  // The division drops the remainder: pages 4 to 7 lie one strip further on.
  return (WALL_FIX_POINTS[curtain(page)].x + page / 4 * STRIP) * scale_;
}

double CorridorPlan::curtainY(int page) const { return WALL_FIX_POINTS[curtain(page)].y * scale_; }

}  // namespace quorbel
