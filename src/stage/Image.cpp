#include "stage/Image.h"

#include "stage/Painter.h"

namespace quorbel {

Image::Image(TexturePtr texture) : texture_(std::move(texture)) { sizeToTexture(); }

void Image::texture(TexturePtr texture) {
  const bool wasEmpty = !texture_;
  texture_ = std::move(texture);
  if (wasEmpty && width_ == 0) sizeToTexture();
}

void Image::sizeToTexture() {
  width_ = texture_ ? texture_->width() : 0;
  height_ = texture_ ? texture_->height() : 0;
}

void Image::render(Painter& painter) {
  renderPart(painter, {{{0, 0}, {width_, 0}, {0, height_}, {width_, height_}}});
}

void Image::renderPart(Painter& painter, const std::array<Point, 4>& corners) const {
  std::array<Painter::Corner, 4> drawn;
  for (std::size_t i = 0; i < 4; ++i) {
    const double right = width_ > 0 ? corners[i].x / width_ : 0,
                 low = height_ > 0 ? corners[i].y / height_ : 0;
    drawn[i] = {corners[i], window_.x + window_.width * right, window_.y + window_.height * low, color_,
                alphas_[i]};
  }
  painter.quad(texture_, drawn, filter_);
}

}  // namespace quorbel
