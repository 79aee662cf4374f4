#include "social/friends/RunningLights.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "ui/motion/chasingLight.h"

namespace quorbel {

namespace {
constexpr double RUNS = 3, CALMS = 0.6;  // seconds; the second one is the end of the first
}

void RunningLights::hang(const ImagePtr& bulb, Point at) {
  bulb->centrePivot();
  bulb->place(at.x, at.y);
  bulbs_.push_back(bulb);
  addChild(bulb);
}

void RunningLights::hangAround(const Rectangle& edge) {
  constexpr double APART = 30;
  const Point corners[] = {
      {edge.x, edge.y}, {edge.right(), edge.y}, {edge.right(), edge.bottom()}, {edge.x, edge.bottom()}};
  for (std::size_t side = 0; side < 4; ++side) {
    const Point from = corners[side], to = corners[(side + 1) % 4];
    const int steps = int(std::round(std::hypot(to.x - from.x, to.y - from.y) / APART));
    for (int i = 0; i < steps; ++i) {
      const double way = (i + 0.5) / steps;
      hang(picture("frame_bulb"), {std::lerp(from.x, to.x, way), std::lerp(from.y, to.y, way)});
    }
  }
}

void RunningLights::run() {
  if (running_) running_->cancel();
  running_ = Stage::current()->clock()->tween(this, RUNS);
  running_->value(0, RUNS, [this](double seconds) { shine(seconds); });
}

void RunningLights::shine(double seconds) {
  const double lively = std::min((RUNS - seconds) / CALMS, 1.0);
  for (std::size_t i = 0; i < bulbs_.size(); ++i)
    bulbs_[i]->alpha(1 - lively * (1 - chasingLight(i, seconds)));
}

}  // namespace quorbel
