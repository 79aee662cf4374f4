#pragma once

#include "stage/DisplayObject.h"
#include "stage/Filter.h"
#include "stage/Texture.h"

namespace quorbel {

// A nine-slice picture: width and height lay it out, corners keep their size (they shrink together when there
// is no room for them); the scale comes on top. A box much lower than the picture wants smaller corners, or
// nothing is left of what lies between them.
class NineImage : public DisplayObject {
 public:
  explicit NineImage(NineTexture texture = {});
  const NineTexture& texture() const { return texture_; }
  void texture(NineTexture texture) { texture_ = std::move(texture); }  // keeps the laid-out size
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
