/*
 * Draws both streaks as quads textured with the shape and clipped to the area. at() moves them
 * across: bandX() places the broad one, and the thin one follows at a fixed distance. The bounds
 * start from bandX() too, so they move with the light.
 */
#include "ui/motion/Gleam.h"

#include "stage/Painter.h"

namespace quorbel {

namespace {
// In widths of the area; the slant is how far the top leans to the right.
constexpr double REACH = 0.17, THIN = 0.045, BEHIND = 0.25, SLANT = 0.36, OUTSIDE = SLANT / 2 + REACH;
constexpr double BRIGHT = 0.75, FAINT = 0.5;
}  // namespace

Gleam::Gleam(TexturePtr shape, const Rectangle& area) : shape_(std::move(shape)) {
  this->area(area);
  touchable(false);
}

void Gleam::area(const Rectangle& v) {
  place(v.x, v.y);
  width_ = v.width;
  height_ = v.height;
}

// In an area 100 wide it goes from -35, where the light just touches the left edge, to 160, where
// the thin streak at 135 is out of sight too.
double Gleam::bandX() const { return width_ * (-OUTSIDE + across_ * (1 + 2 * OUTSIDE + BEHIND)); }

Rectangle Gleam::ownBounds() const {
  if (across_ <= 0 || across_ >= 1) return {};
  const double left = bandX() - (BEHIND + OUTSIDE) * width_, right = bandX() + OUTSIDE * width_;
  return Rectangle{left, 0, right - left, height_}.intersected({0, 0, width_, height_});
}

// Two halves, bright where they meet.
void Gleam::streak(Painter& painter, double middle, double reach, double alpha) const {
  const double lean = SLANT / 2 * width_;
  // The texture is laid over the whole area, not over each quad, so the shape stands still while
  // the light passes.
  const auto corner = [&](double x, double y, double light) -> Painter::Corner {
    return {{x, y * height_}, x / width_, y, 0xFFFFFF, light};
  };
  for (const double side : {-1.0, 1.0}) {
    const double left = middle + (side < 0 ? -reach : 0), right = left + reach;
    const double from = side < 0 ? 0 : alpha, to = alpha - from;
    painter.quad(shape_,
                 {corner(left + lean, 0, from), corner(right + lean, 0, to), corner(left - lean, 1, from),
                  corner(right - lean, 1, to)},
                 Filter::fill(0xFFFFFF));
  }
}

void Gleam::render(Painter& painter) {
  if (across_ <= 0 || across_ >= 1) return;
  painter.pushClip({0, 0, width_, height_});
  streak(painter, bandX(), REACH * width_, BRIGHT);
  streak(painter, bandX() - BEHIND * width_, THIN * width_, FAINT);
  painter.popClip();
}

}  // namespace quorbel
