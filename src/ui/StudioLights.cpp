#include "ui/StudioLights.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "ui/StudioArch.h"

namespace quorbel {

namespace {

constexpr double MIDDLE = StudioArch::MIDDLE, CENTRE = StudioArch::CENTRE, RADIUS = StudioArch::RADIUS;
constexpr double STEP = 37.31, ROUND = RADIUS * M_PI / 2;  // from bulb to bulb; from the top to a pillar
constexpr int STEPS = 18;                                  // from the top to a foot

constexpr double DAWN = 1.5;                     // seconds until they are fully there
constexpr double GLOW_EVERY = 6, CLIMBS = 4.5;   // bulbs from one glow to the next; bulbs a second
constexpr double SWING = 0.42, SWING_TIME = 12;  // radians to both sides; seconds there and back
constexpr double APART = 230, CROSSING = 0.3;    // of the beams that celebrate
constexpr std::uint32_t GOLDEN = 0xFFE9A0;

Point bulbAt(int step) {
  const double way = step * STEP;
  if (way > ROUND) return {RADIUS, CENTRE + way - ROUND};
  return {RADIUS * std::sin(way / RADIUS), CENTRE - RADIUS * std::cos(way / RADIUS)};
}

ImagePtr beamFrom(double x, double size) {
  auto beam = picture("studio_beam");
  beam->pivotX(beam->width() / 2);
  beam->place(x, -20);
  beam->scale(size);
  return beam;
}

}  // namespace

void StudioLights::build() {
  touchable(false);
  scale(scale_);
  x(Dimension::stageWidth() / 2.0 - MIDDLE * scale_);
  beam_ = beamFrom(MIDDLE, 3);
  addChild(beam_);
  for (const int side : {0, 1}) {
    flashes_[std::size_t(side)] = beamFrom(MIDDLE + (side ? APART : -APART), 4);
    flashes_[std::size_t(side)]->color(GOLDEN);
    addChild(flashes_[std::size_t(side)]);
  }
  for (int step = 0; step < STEPS; ++step) {
    const Point at = bulbAt(step);
    for (const double side : {-1, 1}) {
      if (step == 0 && side > 0) continue;
      const auto bulb = picture("studio_bulb", 1.4);
      bulb->centrePivot();
      bulb->place(MIDDLE + side * at.x, at.y);
      addChild(bulb);
      bulbs_.push_back(bulb);
    }
  }
  shine(0);
}

void StudioLights::shine(double seconds, double flash) {
  const double strength = std::min(seconds / DAWN, 1.0);
  for (std::size_t i = 0; i < bulbs_.size(); ++i) {
    const double step = double((i + 1) / 2);
    // Half of them rest and cost nothing.
    bulbs_[i]->alpha(strength * std::max(std::cos(2 * M_PI * (step + seconds * CLIMBS) / GLOW_EVERY), flash));
  }
  beam_->alpha(strength);
  const double swing = SWING * std::sin(2 * M_PI * seconds / SWING_TIME);
  beam_->rotation(swing);
  for (const double side : {-1, 1}) {
    const auto& beam = flashes_[side > 0];
    beam->alpha(flash);
    beam->rotation(side * (CROSSING + swing / 2));
  }
}

}  // namespace quorbel
