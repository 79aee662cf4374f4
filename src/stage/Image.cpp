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
  std::array<Painter::Corner, 4> corners;
  for (std::size_t i = 0; i < 4; ++i) {
    const double right = i % 2 ? 1 : 0, low = i / 2 ? 1 : 0;
    corners[i] = {{width_ * right, height_ * low},
                  window_.x + window_.width * right,
                  window_.y + window_.height * low,
                  color_,
                  alphas_[i]};
  }
  painter.quad(texture_, corners, filter_);
}

}  // namespace quorbel
