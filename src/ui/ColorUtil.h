#pragma once

#include <cstdint>

namespace quorbel {

struct ColorUtil {
  // Returns one colour as it is seen through another: white changes nothing, black makes all black.
  static std::uint32_t getTintColor(std::uint32_t top, std::uint32_t bottom) {
    std::uint32_t tinted = 0;
    for (int shift : {16, 8, 0}) tinted |= (top >> shift & 255) * (bottom >> shift & 255) / 255 << shift;
    return tinted;
  }
};

}  // namespace quorbel
