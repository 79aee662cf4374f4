/*
 * Gives tweens curves that turn r, the part of the time gone from 0 to 1, into the part of the way
 * done. Most come from two formulas, elastic() and outBack(), with different numbers.
 * registerAll() enters each under the name by which a tween asks for it.
 */
#include "ui/motion/CustomTransition.h"

#include <cmath>

#include "core/Constants.h"
#include "core/Dimension.h"
#include "stage/Easing.h"

namespace quorbel {

namespace {

// The larger the base, the sooner the wobble dies out; the longer the period, the softer it is.
double elastic(double r, double base, double period) {
  // The formula only comes near 1 at the end: with base 2 and period 0.5 it gives 1 - 1/1024.
  if (r == 0 || r == 1) return r;
  return std::pow(base, -10 * r) * std::sin((r - period / 4) * 2 * 3.14159265358979 / period) + 1;
}

// It goes from 0 to 1 and on the way rises above 1 by 4s³ / (27(s + 1)²), where s is the
// overshoot: 21 % for 2.70158.
double outBack(double r, double overshoot) {
  return (r - 1) * (r - 1) * ((overshoot + 1) * (r - 1) + overshoot) + 1;
}

}  // namespace

void CustomTransition::registerAll() {
  registerEasing(Constants::TRANSITION_VERY_EASE_OUT_ELASTIC, veryEaseOutElastic);
  registerEasing(Constants::TRANSITION_COLOR, colorLinear);
  registerEasing(Constants::TRANSITION_LIGHT_EASE_OUT_ELASTIC, lightEaseOutElastic);
  registerEasing(Constants::TRANSITION_LIGHT_EASY_OUT_BACK, lightEasyOutBack);
  registerEasing(Constants::TRANSITION_CUSTOM_EASY_IN_OUT, customEaseInOut);
  registerEasing(Constants::TRANSITION_QUORBEL_EASE_OUT_ELASTIC, quorbelEaseOutElastic);
  registerEasing(Constants::TRANSITION_HEAVY_EASY_OUT_BACK, havyEasyOutBack);
  registerEasing(Constants::TRANSITION_GENTLE_EASY_OUT_BACK, gentleEasyOutBack);
}

double CustomTransition::veryEaseOutElastic(double r) { return elastic(r, 7, 0.3); }
double CustomTransition::lightEaseOutElastic(double r) { return elastic(r, 2, 0.5); }
double CustomTransition::quorbelEaseOutElastic(double r) { return elastic(r, 2, 0.25); }
double CustomTransition::havyEasyOutBack(double r) { return outBack(r, 2.70158); }
double CustomTransition::gentleEasyOutBack(double r) { return outBack(r, 0.9); }
double CustomTransition::lightEasyOutBack(double r) { return outBack(r, Dimension::relativeScale()); }

double CustomTransition::customEaseInOut(double r) {
  const double out = std::pow(r - 1, 3) + 1;
  // The added part starts at 0 with no slope, so the halves meet smoothly at 0.875; at the end it
  // adds 0.5.
  return r < 0.5 ? out : out + 2 * (r - 0.5) * (r - 0.5);
}

// In whole steps, so that a colour moved from black to white only passes through greys.
double CustomTransition::colorLinear(double r) { return std::floor(255 * r) / 255; }

}  // namespace quorbel
