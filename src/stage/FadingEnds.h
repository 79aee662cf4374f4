#pragma once

#include <algorithm>

namespace quorbel {

// Lets the content of a list fade out at the top and the bottom, where there is more to scroll to, instead of
// cutting it off.
struct FadingEnds {
  static constexpr double LENGTH = 36;

  double from, to;         // between these heights the content is fully visible
  double length = LENGTH;  // so far beyond them it has disappeared

  static FadingEnds of(double height, double hiddenAbove, double hiddenBelow, double length = LENGTH) {
    return {std::clamp(hiddenAbove, 0.0, length), height - std::clamp(hiddenBelow, 0.0, length), length};
  }
  double strength(double y) const { return std::clamp(1 - std::max(from - y, y - to) / length, 0.0, 1.0); }
};

}  // namespace quorbel
