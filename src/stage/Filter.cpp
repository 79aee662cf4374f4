#include "stage/Filter.h"

#include <algorithm>

namespace quorbel {

Filter Filter::matrix(const std::array<float, 20>& rows) { return {Kind::Matrix, rows}; }

Filter Filter::fill(std::uint32_t rgb) {
  const float r = float(rgb >> 16 & 255) / 255, g = float(rgb >> 8 & 255) / 255, b = float(rgb & 255) / 255;
  return {Kind::Fill, {0, 0, 0, 0, r, 0, 0, 0, 0, g, 0, 0, 0, 0, b, 0, 0, 0, 1, 0}};
}

// Pixels are premultiplied: without alpha their colour is added.
Filter Filter::light() { return matrix({1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0}); }

Filter Filter::hole(Point centre, Point size, double radius, double edge) {
  return {Kind::Hole,
          {float(centre.x), float(centre.y), float(size.x / 2), float(size.y / 2), float(radius),
           float(std::max(edge, 1.0))}};
}

}  // namespace quorbel
