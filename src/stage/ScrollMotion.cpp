#include "stage/ScrollMotion.h"

#include <cmath>

namespace quorbel {

namespace {
constexpr double WEIGHT_NOW = 2.33, WEIGHTS[] = {1, 1.33, 1.66, 2};
constexpr double FRICTION = 0.998, EDGE_FRICTION = 0.95;  // what is left of the speed after a millisecond
}  // namespace

void DragSpeed::begin(double y, std::int64_t time) {
  y_ = y;
  time_ = time;
  now_ = 0;
  before_.clear();
}

void DragSpeed::sample(double y, std::int64_t time) {
  if (time <= time_) return;
  before_.push_back(now_);
  if (before_.size() > std::size(WEIGHTS)) before_.pop_front();
  now_ = (y - y_) / double(time - time_);
  y_ = y;
  time_ = time;
}

double DragSpeed::atRelease() const {
  double sum = WEIGHT_NOW * now_, weights = WEIGHT_NOW;
  for (std::size_t i = 0; i < before_.size(); ++i) {
    sum += WEIGHTS[i] * before_[i];
    weights += WEIGHTS[i];
  }
  return sum / weights;
}

Throw Throw::from(double position, double speed, double maximum) {
  auto inside = [maximum](double at) { return at >= 0 && at <= maximum; };
  const double target = position + (speed - SLOWEST) / std::log(FRICTION);
  if (inside(target)) return {target, std::log(SLOWEST / std::abs(speed)) / std::log(FRICTION) / 1000};
  int milliseconds = 0;
  for (; std::abs(speed) > SLOWEST; ++milliseconds) {
    position -= speed;
    speed *= inside(position) ? FRICTION : FRICTION * EDGE_FRICTION;
  }
  return {position, milliseconds / 1000.0};
}

}  // namespace quorbel
