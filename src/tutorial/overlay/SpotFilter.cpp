/*
 * Computes the hole for each moment as a blend of two pills, one that leaves the whole layer
 * bright and one around the spot. spotSetup() sets the second, advance() moves the position
 * between 0 and 1, and filter() blends by it.
 */
#include "tutorial/overlay/SpotFilter.h"

#include <algorithm>
#include <bit>
#include <cmath>

namespace quorbel {

namespace {
constexpr double LEAST_EDGE = 8;  // points
double powerOfTwo(double length) { return std::bit_ceil(unsigned(std::ceil(length))); }
}  // namespace

SpotFilter::SpotFilter(double width, double height) : width_(width), height_(height) {
  const double across = powerOfTwo(width), down = powerOfTwo(height);
  side_ = std::min(across, down);
  // The squared distance from the centre to a corner: 250000 for a layer of 600 by 800, a radius
  // of 500.
  const double corner = (width * width + height * height) / 4;  // nothing is dark at first
  all_ = {{width / 2, height / 2}, std::max(side_ * side_ * std::min(width / across, height / down), corner)};
  spot_ = all_;
}

void SpotFilter::spotSetup(const Rectangle& spot, double air) {
  const double share = std::min(spot.width / width_, spot.height / height_);
  const double shorter = std::min(spot.width, spot.height);
  // None of the spot stays dark; what is around it does so little by little.
  const double clear = shorter / 2 + air,
               dark = std::max(std::sqrt(side_ * shorter * share / 2), clear + LEAST_EDGE);
  edge_ = dark - clear;
  spot_ = {spot.centre(), dark * dark, {spot.width - shorter, spot.height - shorter}};
}

bool SpotFilter::advance(double seconds) {
  // The call that arrives at 0 still returns true, so the open state can be drawn before the end
  // is told.
  if (direction_ < 0 && position_ <= 0) return false;
  position_ = std::clamp(position_ + ANIMATION_SPEED * 60 * seconds * direction_, 0.0, 1.0);
  return true;
}

Filter SpotFilter::filter() const {
  const auto between = [this](double from, double to) { return std::lerp(from, to, position_); };
  const auto point = [between](Point from, Point to) {
    return Point{between(from.x, to.x), between(from.y, to.y)};
  };
  return Filter::hole(point(all_.centre, spot_.centre), point(all_.line, spot_.line),
                      std::sqrt(between(all_.squaredRadius, spot_.squaredRadius)), between(1, edge_));
}

}  // namespace quorbel
