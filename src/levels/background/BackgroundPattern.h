#pragma once

#include <array>
#include <cstdint>

#include "device/Shape.h"
#include "stage/Geometry.h"

namespace quorbel {

// The wallpaper of a level's page, as large as the screen: a motif on a ground, both of which run from one
// colour at the top to another at the bottom. It is drawn anew for each picture; any thread may do it.
class BackgroundPattern {
 public:
  enum Style { LINES, CIRCLES, TRIANGLES, SQUARE, HORIZOTAL_LINES, STYLES };
  static constexpr int PALETTES = 6;

  BackgroundPattern(int style, int colorIndex);  // colours are counted from 1, over and over
  // That of a page of the map, from 1. No picture returns before each motif was seen in each palette.
  static BackgroundPattern ofPage(int position);

  int key() const { return style_ * PALETTES + palette_; }  // the same for the same picture
  int style() const { return style_; }
  Shape draw(const Rectangle& part) const;  // the motif's shape in a part of the screen, in its pixels

  struct Colors {
    std::uint32_t ground, motif;
  };
  Colors colorsAt(double height) const;  // from 0, the top of the screen, to 1
  std::uint32_t shade() const;           // of both where no light falls

 private:
  int style_, palette_;
};

}  // namespace quorbel
