#pragma once

#include <cstdint>

namespace quorbel {

struct ColorUtil {
  // One colour seen through another: white leaves it, black swallows it.
  static std::uint32_t getTintColor(std::uint32_t top, std::uint32_t bottom) {
    std::uint32_t tinted = 0;
    for (int shift : {16, 8, 0}) tinted |= (top >> shift & 255) * (bottom >> shift & 255) / 255 << shift;
    return tinted;
  }
};

}  // namespace quorbel
