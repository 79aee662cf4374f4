#include "stage/NineImage.h"

#include <algorithm>

#include "stage/Painter.h"

namespace quorbel {

NineImage::NineImage(NineTexture texture) : texture_(std::move(texture)) {
  if (texture_) {
    width_ = texture_.texture->width();
    height_ = texture_.texture->height();
  }
}

namespace {

// Where one axis is cut: on the picture (0 to 1) and in the box.
struct Cuts {
  double picture[4], box[4];
  Cuts(double size, double from, double length, double wanted, double corners) {
    const double before = from * corners, after = std::max(size - from - length, 0.0) * corners;
    const double shrink =
        before + after > wanted && before + after > 0 ? std::max(wanted, 0.0) / (before + after) : 1;
    const double p[] = {0, from / size, (from + length) / size, 1};
    const double b[] = {0, before * shrink, wanted - after * shrink, wanted};
    std::copy_n(p, 4, picture);
    std::copy_n(b, 4, box);
  }
};

}  // namespace

void NineImage::render(Painter& painter) {
  if (!texture_) return;
  const auto& [texture, centre] = texture_;
  const Cuts across(texture->width(), centre.x, centre.width, width_, corners_);
  const Cuts down(texture->height(), centre.y, centre.height, height_, corners_);
  for (int row = 0; row < 3; ++row) {
    if (down.box[row + 1] <= down.box[row]) continue;
    for (int column = 0; column < 3; ++column) {
      if (across.box[column + 1] <= across.box[column]) continue;
      std::array<Painter::Corner, 4> corners;
      for (int i = 0; i < 4; ++i) {
        const int x = column + i % 2, y = row + i / 2;
        corners[std::size_t(i)] = {
            {across.box[x], down.box[y]}, across.picture[x], down.picture[y], color_, 1};
      }
      painter.quad(texture, corners, filter_);
    }
  }
}

}  // namespace quorbel
