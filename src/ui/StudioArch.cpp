#include "ui/StudioArch.h"

#include <algorithm>
#include <cmath>

#include "stage/Painter.h"

namespace quorbel {

namespace {

constexpr double HALF = 18.5, FEET = 604;  // of its thickness; where they begin
constexpr int PIECES = 48;                 // of its round part, and of the podium from left to right
// Violet becomes gold; the bulbs and their glow stay.
const Filter GOLD = Filter::matrix({1.392f,  -0.876f, 0.007f, 0, 0.368f,   //
                                    0.567f,  0.01f,   0.225f, 0, 0.184f,   //
                                    -1.071f, 1.593f,  0.532f, 0, -0.081f,  //
                                    0,       0,       0,      1, 0});

// A disc of the podium, seen from the front.
struct Disc {
  double y, across, down;  // its middle, and half of its size
  double edge(double x) const { return down * std::sqrt(std::max(0.0, 1 - x * x / (across * across))); }
};
constexpr Disc UPPER{634, 151.5, 29.5}, LOWER{664, 207.5, 41.5}, FOOT{682, 207.5, 41};

double podiumTop(double x) {
  const double lower = LOWER.y - LOWER.edge(x);
  return std::abs(x) < UPPER.across ? std::min(lower, UPPER.y - UPPER.edge(x)) : lower;
}

}  // namespace

Rectangle StudioArch::ownBounds() const {
  const double reach = RADIUS + HALF;
  return {MIDDLE - reach, CENTRE - reach, 2 * reach, FOOT.y + FOOT.down - CENTRE + reach};
}

// The arch from foot to foot, piece by piece: each from its outer to its inner edge.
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

  const auto across = [](int piece) { return -LOWER.across * std::cos(M_PI * piece / PIECES); };
  const auto top = [&](double x) { return corner(MIDDLE + x, podiumTop(x)); };
  const auto bottom = [&](double x) { return corner(MIDDLE + x, FOOT.y + FOOT.edge(x)); };
  for (int i = 0; i < PIECES; ++i) {
    const double left = across(i), right = across(i + 1);
    painter.quad(studio_, {top(left), top(right), bottom(left), bottom(right)}, GOLD);
  }
}

}  // namespace quorbel
