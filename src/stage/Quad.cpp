#include "stage/Quad.h"

#include "stage/Painter.h"

namespace quorbel {

Quad::Quad(double width, double height, std::uint32_t color) : width_(width), height_(height) {
  this->color(color);
}

void Quad::color(std::uint32_t rgb) { colors_.fill(rgb); }

void Quad::corner(Corner corner, std::uint32_t rgb, double alpha) {
  colors_[corner] = rgb;
  alphas_[corner] = alpha;
}

void Quad::width(double v) { width_ = v; }
void Quad::height(double v) { height_ = v; }

void Quad::render(Painter& painter) {
  std::array<Painter::Corner, 4> corners;
  for (std::size_t i = 0; i < 4; ++i) {
    corners[i] = {{i % 2 ? width_ : 0, i / 2 ? height_ : 0}, 0.5, 0.5, colors_[i], alphas_[i]};
  }
  painter.quad(Texture::white(), corners);
}

}  // namespace quorbel
