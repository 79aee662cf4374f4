#pragma once

#include <cstdint>

namespace quorbel {

struct ColorUtil {
  // Both colours multiplied, as a tinted picture shows them.
  static constexpr std::uint32_t getTintColor(std::uint32_t top, std::uint32_t bottom) {
    std::uint32_t tint = 0;
    for (int shift : {16, 8, 0}) tint |= (top >> shift & 255) * (bottom >> shift & 255) / 255 << shift;
    return tint;
  }
};

}  // namespace quorbel
