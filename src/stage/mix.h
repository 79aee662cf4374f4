#pragma once

#include <cstdint>

namespace quorbel {

// Returns a colour between two: ratio 0 gives the first, 1 the second.
inline std::uint32_t mix(std::uint32_t from, std::uint32_t to, double ratio) {
  std::uint32_t color = 0;
  for (int shift : {16, 8, 0}) {
    const double a = from >> shift & 255, b = to >> shift & 255;
    color |= std::uint32_t(a + (b - a) * ratio) << shift;
  }
  return color;
}

}  // namespace quorbel
