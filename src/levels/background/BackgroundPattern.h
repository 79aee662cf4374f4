#pragma once

#include <array>
#include <cstdint>

#include "device/Shape.h"
#include "stage/Geometry.h"

namespace quorbel {

// The pattern of a level's wallpaper, as large as the screen: a motif on a ground. The colours of both change
// from the top of the screen to the bottom. Any thread may draw it.
class BackgroundPattern {
 public:
  enum Style { LINES, CIRCLES, TRIANGLES, SQUARE, HORIZOTAL_LINES, STYLES };
  static constexpr int PALETTES = 6;

  // Colours count from 1; behind the last one the first returns.
  BackgroundPattern(int style, int colorIndex);
  // The pattern of a page of the map, from 1. None returns before every motif was seen in every colour.
  static BackgroundPattern ofPage(int position);

  int key() const { return style_ * PALETTES + palette_; }  // equal patterns have equal keys
  int style() const { return style_; }
  // Draws the motif as it looks in this part of the screen, which is given in pixels.
  Shape draw(const Rectangle& part) const;

  struct Colors {
    std::uint32_t ground, motif;
  };
  Colors colorsAt(double height) const;  // 0 is the top of the screen, 1 the bottom
  std::uint32_t shade() const;           // the colour of both where no light falls

 private:
  int style_, palette_;
};

}  // namespace quorbel
