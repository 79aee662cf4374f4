#pragma once

#include <array>

#include "stage/DisplayObject.h"
#include "stage/Filter.h"
#include "stage/Texture.h"

namespace quorbel {

// Shows a texture. An image without a texture has no size. A new texture is fitted into the size of the old
// one until sizeToTexture() is called.
class Image : public DisplayObject {
 public:
  explicit Image(TexturePtr texture = nullptr);
  const TexturePtr& texture() const { return texture_; }
  void texture(TexturePtr texture);
  void sizeToTexture();  // takes the texture's own size; the scale stays

  void color(std::uint32_t rgb) { color_ = rgb; }  // multiplies the texture's colours
  std::uint32_t color() const { return color_; }
  void filter(Filter filter) { filter_ = filter; }
  // Shows only this part of the texture, measured from 0 to 1, and fills the whole box with it.
  void window(const Rectangle& ofTexture) { window_ = ofTexture; }
  void box(double width, double height) {
    width_ = width;
    height_ = height;
  }
  void cornerAlpha(const std::array<double, 4>& alphas) { alphas_ = alphas; }  // in the order of Quad::Corner

  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }
  void render(Painter& painter) override;

 protected:
  // Draws only the part between these points of the box, which come in the order of Quad::Corner.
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
