#pragma once

#include <array>

#include "stage/DisplayObject.h"
#include "stage/Filter.h"
#include "stage/Texture.h"

namespace quorbel {

// Shows a texture. Without one it is an empty point. Another texture keeps the drawn box until
// sizeToTexture().
class Image : public DisplayObject {
 public:
  explicit Image(TexturePtr texture = nullptr);
  const TexturePtr& texture() const { return texture_; }
  void texture(TexturePtr texture);
  void sizeToTexture();  // the new texture's size; the scale stays

  void color(std::uint32_t rgb) { color_ = rgb; }  // multiplies
  std::uint32_t color() const { return color_; }
  void filter(Filter filter) { filter_ = filter; }
  // Part of the texture shown, in 0..1 of its width and height, and the part of the box it fills.
  void window(const Rectangle& ofTexture) { window_ = ofTexture; }
  void box(double width, double height) {
    width_ = width;
    height_ = height;
  }
  void cornerAlpha(const std::array<double, 4>& alphas) { alphas_ = alphas; }  // order of Quad::Corner

  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }
  void render(Painter& painter) override;

 protected:
  // The part between these points of its box; corners come in the order of Quad::Corner.
  void renderPart(Painter& painter, const std::array<Point, 4>& corners) const;

 private:
  TexturePtr texture_;
  double width_ = 0, height_ = 0;
  std::uint32_t color_ = 0xFFFFFF;
  Filter filter_;
  Rectangle window_{0, 0, 1, 1};
  std::array<double, 4> alphas_{1, 1, 1, 1};
};

}  // namespace quorbel
