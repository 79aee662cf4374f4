#pragma once

namespace quorbel {

struct Point {
  double x = 0, y = 0;
  bool operator==(const Point&) const = default;
};

struct Rectangle {
  double x = 0, y = 0, width = 0, height = 0;
  double right() const { return x + width; }
  double bottom() const { return y + height; }
  Point centre() const { return {x + width / 2, y + height / 2}; }
  bool empty() const { return width <= 0 || height <= 0; }
  bool contains(Point p) const { return p.x >= x && p.y >= y && p.x < right() && p.y < bottom(); }
  bool contains(const Rectangle& r) const {
    return r.x >= x && r.y >= y && r.right() <= right() && r.bottom() <= bottom();
  }
  Rectangle united(const Rectangle& other) const;
  Rectangle intersected(const Rectangle& other) const;
  bool operator==(const Rectangle&) const = default;
};

// x' = a x + c y + tx, y' = b x + d y + ty
struct Matrix {
  double a = 1, b = 0, c = 0, d = 1, tx = 0, ty = 0;
  Point apply(Point p) const { return {a * p.x + c * p.y + tx, b * p.x + d * p.y + ty}; }
  Rectangle bounds(const Rectangle& r) const;  // the upright box around the mapped rectangle
  Matrix then(const Matrix& outer) const;      // this first, then the outer one
  Matrix inverted() const;
};

}  // namespace quorbel
