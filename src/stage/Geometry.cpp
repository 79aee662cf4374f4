#include "stage/Geometry.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

Rectangle Rectangle::united(const Rectangle& other) const {
  if (empty()) return other;
  if (other.empty()) return *this;
  const double left = std::min(x, other.x), top = std::min(y, other.y);
  return {left, top, std::max(right(), other.right()) - left, std::max(bottom(), other.bottom()) - top};
}

Rectangle Rectangle::intersected(const Rectangle& other) const {
  const double left = std::max(x, other.x), top = std::max(y, other.y);
  return {left, top, std::max(0.0, std::min(right(), other.right()) - left),
          std::max(0.0, std::min(bottom(), other.bottom()) - top)};
}

Rectangle Matrix::bounds(const Rectangle& r) const {
  const Point corners[] = {apply({r.x, r.y}), apply({r.right(), r.y}), apply({r.x, r.bottom()}),
                           apply({r.right(), r.bottom()})};
  double left = corners[0].x, right = left, top = corners[0].y, bottom = top;
  for (const auto& p : corners) {
    left = std::min(left, p.x);
    right = std::max(right, p.x);
    top = std::min(top, p.y);
    bottom = std::max(bottom, p.y);
  }
  return {left, top, right - left, bottom - top};
}

Matrix Matrix::then(const Matrix& o) const {
  return {o.a * a + o.c * b, o.b * a + o.d * b,          o.a * c + o.c * d,
          o.b * c + o.d * d, o.a * tx + o.c * ty + o.tx, o.b * tx + o.d * ty + o.ty};
}

Matrix Matrix::inverted() const {
  const double det = a * d - b * c;
  if (std::fabs(det) < 1e-12) return {0, 0, 0, 0, -1e9, -1e9};  // shrunk to nothing: no point is inside
  return {d / det, -b / det, -c / det, a / det, (c * ty - d * tx) / det, (b * tx - a * ty) / det};
}

}  // namespace quorbel
