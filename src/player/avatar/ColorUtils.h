#pragma once

#include <cstdint>

#include "stage/clips/Clip.h"

namespace quorbel {

// Tints white and grey drawings: white takes exactly the colour, greys take darker shades of it.
struct ColorUtils {
  static int getRed(std::uint32_t color) { return color >> 16 & 255; }
  static int getGreen(std::uint32_t color) { return color >> 8 & 255; }
  static int getBlue(std::uint32_t color) { return color & 255; }

  static ColorTransform& applyToColorTransform(ColorTransform& colorTransform, std::uint32_t color) {
    colorTransform.offset[0] = (getRed(color) - 255) / 255.0;
    colorTransform.offset[1] = (getGreen(color) - 255) / 255.0;
    colorTransform.offset[2] = (getBlue(color) - 255) / 255.0;
    return colorTransform;
  }

  static void updateColor(Clip& elem, std::uint32_t color) {
    applyToColorTransform(elem.colorTransform, color);
  }
};

}  // namespace quorbel
