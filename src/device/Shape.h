#pragma once

#include <cstdint>

#include "device/Bitmap.h"

namespace quorbel {

// A drawing without colours. It holds how much of each pixel is covered, from 0 to 255, which takes a quarter
// of a Bitmap's memory. The colour is chosen when the shape is shown.
class Shape {
 public:
  Shape(int width, int height);  // nothing is covered
  ~Shape();
  Shape(Shape&&) noexcept;

  int width() const { return width_; }
  int height() const { return height_; }
  const std::uint8_t* pixels() const;  // each row begins at a multiple of four bytes
  std::uint8_t at(int x, int y) const;
  cairo_surface_t* surface() { return surface_; }  // can be used as a mask in Cairo
  void blur(int radius);                           // does three box blurs

  // Works like Bitmap::draw(), but only the alpha of a colour counts.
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
