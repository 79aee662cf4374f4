#pragma once

#include <cstdint>

#include "device/Bitmap.h"

namespace quorbel {

// How much of each pixel a drawing covers, from 0 to 255: a quarter of a bitmap's memory. Whoever shows it
// gives the colour.
class Shape {
 public:
  Shape(int width, int height);  // nothing is covered
  ~Shape();
  Shape(Shape&&) noexcept;

  int width() const { return width_; }
  int height() const { return height_; }
  const std::uint8_t* pixels() const;  // each row begins at a multiple of four bytes
  std::uint8_t at(int x, int y) const;
  cairo_surface_t* surface() { return surface_; }  // a mask for Cairo
  void blur(int radius);                           // three box blurs

  // As Bitmap::draw; of the colours only the alpha counts.
  template <class Draw>
  void draw(Draw&& paint) {
    const Drawing drawing(surface_);
    paint(drawing.cairo);
  }

 private:
  int width_, height_;
  cairo_surface_t* surface_;
};

}  // namespace quorbel
