#pragma once

#include <algorithm>
#include <cmath>

namespace quorbel {

// How brightly a bulb shines, from 0 to 1, while light runs along a row of them.
inline double chasingLight(std::size_t bulb, double seconds) {
  constexpr double APART = 8, SPEED = 14, DIMMED = 0.2;  // bulbs, bulbs a second
  return std::max(std::cos(2 * M_PI * (double(bulb) - SPEED * seconds) / APART), DIMMED);
}

}  // namespace quorbel
