#include "ui/StudioArch.h"

#include <cmath>

#include "stage/Painter.h"

namespace quorbel {

namespace {

constexpr double HALF = 18.5, FEET = 604;  // of its thickness; where they begin
constexpr int PIECES = 48;                 // of its round part
// Violet becomes gold; the bulbs and their glow stay.
const Filter GOLD = Filter::matrix({1.392f,  -0.876f, 0.007f, 0, 0.368f,   //
                                    0.567f,  0.01f,   0.225f, 0, 0.184f,   //
                                    -1.071f, 1.593f,  0.532f, 0, -0.081f,  //
                                    0,       0,       0,      1, 0});

}  // namespace

Rectangle StudioArch::ownBounds() const {
  const double reach = RADIUS + HALF;
  return {MIDDLE - reach, CENTRE - reach, 2 * reach, FEET - CENTRE + reach};
}

// From foot to foot, piece by piece: each from its outer to its inner edge.
void StudioArch::render(Painter& painter) {
  if (!studio_) return;
  const auto corner = [this](double x, double y) {
    return Painter::Corner{{x, y}, x / studio_->width(), y / studio_->height()};
  };
  const auto at = [&corner](int piece, double radius) {
    const double angle = M_PI * piece / PIECES;
    return corner(MIDDLE - radius * std::cos(angle), CENTRE - radius * std::sin(angle));
  };
  constexpr double OUTER = RADIUS + HALF, INNER = RADIUS - HALF;
  for (const double side : {-1, 1}) {
    const double outer = MIDDLE + side * OUTER, inner = MIDDLE + side * INNER;
    painter.quad(studio_,
                 {corner(outer, CENTRE), corner(inner, CENTRE), corner(outer, FEET), corner(inner, FEET)},
                 GOLD);
  }
  for (int i = 0; i < PIECES; ++i)
    painter.quad(studio_, {at(i, OUTER), at(i + 1, OUTER), at(i, INNER), at(i + 1, INNER)}, GOLD);
}

}  // namespace quorbel
