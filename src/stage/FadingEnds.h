#pragma once

#include <algorithm>

namespace quorbel {

// What scrolls fades out towards an end that it goes on beyond, instead of being cut there.
struct FadingEnds {
  static constexpr double LENGTH = 36;

  double from, to;         // between these heights it is seen in full
  double length = LENGTH;  // so far beyond them nothing is left

  static FadingEnds of(double height, double hiddenAbove, double hiddenBelow, double length = LENGTH) {
    return {std::clamp(hiddenAbove, 0.0, length), height - std::clamp(hiddenBelow, 0.0, length), length};
  }
  double strength(double y) const { return std::clamp(1 - std::max(from - y, y - to) / length, 0.0, 1.0); }
};

}  // namespace quorbel
