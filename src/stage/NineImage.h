#pragma once

#include "stage/DisplayObject.h"
#include "stage/Filter.h"
#include "stage/Texture.h"

namespace quorbel {

// A picture in nine parts, which can be stretched while its corners keep their size; they only shrink when
// there is no room for them. width() and height() lay the picture out, and the scale is applied to the
// result. In a box much lower than the picture, make the corners smaller with corners(), or nothing is left
// between them.
class NineImage : public DisplayObject {
 public:
  explicit NineImage(NineTexture texture = {});
  const NineTexture& texture() const { return texture_; }
  void texture(NineTexture texture) { texture_ = std::move(texture); }  // keeps the width and height
  void color(std::uint32_t rgb) { color_ = rgb; }
  std::uint32_t color() const { return color_; }
  void filter(Filter filter) { filter_ = filter; }
  void corners(double scale) { corners_ = scale; }

  double layoutWidth() const { return width_; }
  double layoutHeight() const { return height_; }
  using DisplayObject::height;
  using DisplayObject::width;
  void width(double v) override { width_ = v; }
  void height(double v) override { height_ = v; }
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }
  void render(Painter& painter) override;

 private:
  NineTexture texture_;
  double width_ = 0, height_ = 0, corners_ = 1;
  std::uint32_t color_ = 0xFFFFFF;
  Filter filter_;
};

}  // namespace quorbel
