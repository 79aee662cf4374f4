#pragma once

#include <array>
#include <cstdint>

#include "stage/DisplayObject.h"

namespace quorbel {

// A coloured rectangle; each corner may have its own colour and alpha. With alpha 0 it still takes touches.
class Quad : public DisplayObject {
 public:
  enum Corner { TopLeft, TopRight, BottomLeft, BottomRight };

  Quad(double width, double height, std::uint32_t color = 0xFFFFFF);
  void color(std::uint32_t rgb);
  void corner(Corner corner, std::uint32_t rgb, double alpha = 1);

  void width(double v) override;  // the rectangle itself; the scale stays
  void height(double v) override;
  using DisplayObject::height;
  using DisplayObject::width;
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }
  void render(Painter& painter) override;

 private:
  double width_, height_;
  std::array<std::uint32_t, 4> colors_;
  std::array<double, 4> alphas_{1, 1, 1, 1};
};

}  // namespace quorbel
