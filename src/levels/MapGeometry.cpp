/*
 * Fits the corridor to the stage height, but to no more than 16:9 of its width, and puts 40
 * percent of the height left over above it. A stage of 400 by 866 gives a height of 712 and a top
 * of 61.
 */
#include "levels/MapGeometry.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double PICTURE_HEIGHT = 1000, LONGEST = 16.0 / 9, SPARE_ABOVE = 0.4;
}

double mapBackgroundScale() {
  return std::min<double>(Dimension::stageHeight(), std::ceil(Dimension::stageWidth() * LONGEST)) /
         PICTURE_HEIGHT;
}

double mapTop() {
  return std::floor((Dimension::stageHeight() - mapBackgroundScale() * PICTURE_HEIGHT) * SPARE_ABOVE);
}

}  // namespace quorbel
