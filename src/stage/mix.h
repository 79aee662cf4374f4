#pragma once

#include <cstdint>

namespace quorbel {

// The colour that lies between two; with ratio 0 it is the first.
inline std::uint32_t mix(std::uint32_t from, std::uint32_t to, double ratio) {
  std::uint32_t color = 0;
  for (int shift : {16, 8, 0}) {
    const double a = from >> shift & 255, b = to >> shift & 255;
    color |= std::uint32_t(a + (b - a) * ratio) << shift;
  }
  return color;
}

}  // namespace quorbel
