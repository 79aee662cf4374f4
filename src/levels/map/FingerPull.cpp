/*
 * Turns a finger's places and times into a scroll, and at the end into a page and a duration.
 * begin() sets the point from which each move() measures, move() notes the first fast step, and
 * end() reads both without changing them.
 */
#include "levels/map/FingerPull.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

namespace {

constexpr double TAP_WIDTH = 30, LONGEST = 0.5;

double speed(double from, double to, double seconds) {
  // The lower limit of a millisecond keeps two events with the same time from dividing by zero.
  return std::abs(to - from) / std::max(seconds, 0.001);
}

}  // namespace

void FingerPull::begin(Point at, double time, double scroll) {
  start_ = at;
  startScroll_ = scroll;
  lastX_ = thrownX_ = at.x;
  lastTime_ = thrownTime_ = time;
  thrown_ = false;
}

double FingerPull::move(Point at, double time, const CorridorPlan& plan) {
  if (!thrown_ && speed(lastX_, at.x, time - lastTime_) > GRAVITY_SPEED) {
    thrown_ = true;
    thrownX_ = at.x;
    thrownTime_ = time;
  }
  lastX_ = at.x;
  lastTime_ = time;
  return plan.limited(startScroll_ - (at.x - start_.x));
}

FingerPull::Rest FingerPull::end(Point at, double time, double scroll, int page,
                                 const CorridorPlan& plan) const {
  const bool tap = std::max(std::abs(at.x - start_.x), std::abs(at.x - thrownX_)) < TAP_WIDTH;
  const double fast = speed(thrownX_, at.x, time - thrownTime_);
  if (fast <= GRAVITY_SPEED) return {plan.pageAt(scroll), SHORTEST, tap};
  const int first = plan.pageAt(startScroll_);  // a wide throw is nearer to the next page already
  // A throw to the right goes back a page. A pull that began at page 2 and has reached 3 aims at 4
  // when thrown on, and is cut to 3.
  const int aimed = std::clamp(page + (at.x > thrownX_ ? -1 : 1), first - 1, first + 1);
  const int next = std::clamp(aimed, 0, plan.pages - 1);
  if (next == page) return {page, LONGEST, tap};
  // At half the finger's speed, 200 points after a throw of 1000 a second take 200 / 500 = 0.4
  // seconds.
  const double seconds = std::abs(plan.scroll(next) - scroll) / (fast / 2);
  return {next, std::clamp(seconds, SHORTEST, LONGEST), tap};
}

}  // namespace quorbel
