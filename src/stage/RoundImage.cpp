#include "stage/RoundImage.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

// In strips from top to bottom, each as wide as the circle is there.
void RoundImage::render(Painter& painter) {
  constexpr int STRIPS = 32;
  const Rectangle box = ownBounds();
  const double farthest =
      std::hypot(std::max(centre_.x, box.width - centre_.x), std::max(centre_.y, box.height - centre_.y));
  if (radius_ >= farthest) return Image::render(painter);
  const auto edge = [&](double y, double side) {
    const double half = std::sqrt(std::max(0.0, radius_ * radius_ - (y - centre_.y) * (y - centre_.y)));
    return Point{std::clamp(centre_.x + side * half, 0.0, box.width), y};
  };
  const auto height = [&](int strip) {
    return std::clamp(centre_.y - radius_ * std::cos(M_PI * strip / STRIPS), 0.0, box.height);
  };
  for (int i = 0; i < STRIPS; ++i) {
    const double top = height(i), bottom = height(i + 1);
    if (top < bottom) renderPart(painter, {edge(top, -1), edge(top, 1), edge(bottom, -1), edge(bottom, 1)});
  }
}

}  // namespace quorbel
