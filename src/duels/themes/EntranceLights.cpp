/*
 * Plays a short light show from one number, the way from 0 to 1. at() works out darkness, angle
 * and brightness from it alone, so dim() can set the first picture and turnOn() goes on from there
 * without a jump.
 */
#include "duels/themes/EntranceLights.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr std::uint32_t NIGHT = 0x1C0440, WARM = 0xFFF0A6;
constexpr double DARKNESS = 0.6, DAWN = 0.15, SWING = 0.4, FADES = 0.6;  // the last three: of the whole way
constexpr double SECONDS = 1.6, BRIGHT = 0.6;                            // the face keeps its colours
constexpr double APART = 0.42, WIDE = 0.75, BEYOND = 1.15;  // of the stage's width, twice, and of the height
constexpr double FROM = -0.5, TO = 0.36;                    // radians towards the middle
}  // namespace

void EntranceLights::build() {
  touchable(false);
  const double width = Dimension::stageWidth();
  night_ = make<Quad>(width, Dimension::stageHeight(), NIGHT);
  addChild(night_);
  for (const int side : {0, 1}) {
    auto& beam = beams_[side] = picture("studio_beam");
    beam->pivotX(beam->width() / 2);
    beam->color(WARM);
    beam->width(WIDE * width);
    beam->height(BEYOND * foot_);
    beam->place(width * (0.5 + (side ? APART : -APART)), -20);
    addChild(beam);
  }
  at(1);
}

void EntranceLights::at(double way) {
  visible(way < 1);
  night_->alpha(DARKNESS * std::max(1 - way / DAWN, 0.0));
  // Fast at first, then slowing: the beams arrive at 40 percent of the way and stay.
  const double swing = 1 - std::pow(1 - std::min(way / SWING, 1.0), 3);
  for (const int side : {0, 1}) {
    beams_[side]->rotation((side ? 1 : -1) * (FROM + (TO - FROM) * swing));
    // The smallest ratio rules: it rises until 0.15, is full until 0.6, then falls. At 0.8 it is
    // 0.5, so alpha is 0.3.
    beams_[side]->alpha(BRIGHT * std::min({way / DAWN, (1 - way) / (1 - FADES), 1.0}));
  }
}

void EntranceLights::dim() { at(0); }

void EntranceLights::turnOn(AnimationClock& clock) {
  clock.tween(this, SECONDS)->value(0, 1, [this](double way) { at(way); });
}

}  // namespace quorbel
