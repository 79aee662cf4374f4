/*
 * Animates a finger, its shadow and a ring over a target. show() works out the start and end
 * points and resets the clock, then onFrame() hands each frame to tap() or slide(). Both derive
 * the position from time_ through a sine or cosine, and ringArmed_ remembers between frames which
 * half of the movement the ring belongs to.
 */
#include "tutorial/overlay/FingerPointer.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"

namespace quorbel {

namespace {

constexpr double TRAVEL = 70, SLIDE_FROM = 0.8, SLIDE_BY = 0.8, NEAR = 0.01;
constexpr double FADE_IN = 1, FADE_OUT = 0.8;

Point between(Point from, Point to, double way) {
  return {std::lerp(from.x, to.x, way), std::lerp(from.y, to.y, way)};
}

Point below(Point from, double distance, double rotation) {  // where a hand turned like this comes from
  // With rotation 0 this lies straight below, as y grows downwards; a positive turn moves it to
  // the left.
  return {from.x - distance * std::sin(rotation), from.y + distance * std::cos(rotation)};
}

}  // namespace

void FingerPointer::build() {
  const double scale = Dimension::relativeScale();
  ring_ = picture("ring", scale);
  ring_->centrePivot();
  shadow_ = picture("finger_shadow", scale);
  shadow_->pivotX(56);
  finger_ = picture("finger", scale);
  finger_->pivotX(52);
  addChildren(ring_, shadow_, finger_);
  fade_ = make<FadeAnimation>();
  visible(false);
  addFrameListener({this, &FingerPointer::onFrame});
}

void FingerPointer::show() {
  const double turn = _data.rotation.value_or(DEFAULT_ROTATION);
  const Rectangle& target = _data.target;
  finger_->rotation(turn);
  // The shadow leans the opposite way, so it and the finger come from two sides and meet at the
  // touch.
  shadow_->rotation(-turn);
  start_ = target.centre();
  if (_data.type == T_SLIDER) {
    // For a target at x 100 and 200 wide, from is 160: the slide starts at 260 and ends at 132.
    const double from = SLIDE_FROM * target.width;
    start_.x = target.x + from;
    fingerEnd_ = shadowEnd_ = {start_.x - SLIDE_BY * from, start_.y};
  } else {
    fingerEnd_ = below(start_, TRAVEL * Dimension::relativeScale(), turn);
    shadowEnd_ = below(start_, TRAVEL * Dimension::relativeScale(), -turn);
  }
  time_ = 0;
  slid_ = false;
  ringArmed_ = moves_ = true;
  // Puts everything in its first position before the fade makes it visible. moves_ must already be
  // true, or onFrame() returns at once.
  onFrame(0);
  fade_->init(this, FADE_IN);
  fade_->show();
}

void FingerPointer::hide() {
  if (!visible()) return;
  // The finger keeps moving while it fades and stops only when the fade has ended.
  fade_->init(this, FADE_OUT, "linear", {this, [this] { moves_ = false; }});
  fade_->hide();
}

void FingerPointer::onFrame(double seconds) {
  if (!moves_) return;
  time_ += seconds;
  if (_data.type == T_SLIDER)
    slide();
  else
    tap();
}

void FingerPointer::moveTo(double way) {
  const Point finger = between(start_, fingerEnd_, way), shadow = between(start_, shadowEnd_, way);
  finger_->place(finger.x, finger.y);
  shadow_->place(shadow.x, shadow.y);
}

void FingerPointer::drawRing(double scale, double alpha) {
  ring_->scale(scale * Dimension::relativeScale());
  ring_->alpha(std::clamp(alpha, 0.0, 1.0));
}

// The ring grows while the finger rises, and isn't there while it comes down.
void FingerPointer::tap() {
  // Runs from 1, farthest away, to 0 at the touch after about 0.52 seconds, and back.
  const double away = (1 + std::cos(TOUCH_ANIM_SPEED * time_)) / 2;
  moveTo(away);
  ring_->place(start_.x, start_.y);
  // Frames seldom meet the exact extremes, hence NEAR: at this speed each extreme lasts about 0.07
  // seconds.
  if (away <= NEAR) ringArmed_ = true;
  if (away >= 1 - NEAR) ringArmed_ = false;
  const double size = std::lerp(0.1, 1.0, ringArmed_ ? away : 0);
  // At the touch the ring has scale 0.2 and alpha 0.9; at the top it has scale 2 and alpha 0.
  drawRing(2 * size, ringArmed_ ? 1 - size : 0);
}

// The ring goes with the finger and vanishes where that stops.
void FingerPointer::slide() {
  const double way = (1 + std::sin(SLIDE_ANIM_SPPED * time_ - M_PI / 2)) / 2;
  // way turns back after about 1.57 seconds, but the finger stays at the end once slid_ is set.
  if (!slid_) moveTo(way);
  if (way <= NEAR) ringArmed_ = true;
  if (way >= 1 - NEAR) {
    ringArmed_ = false;
    slid_ = true;
  }
  if (!ringArmed_) {
    // From way 1 down to 0.8 the ring grows from 1 to 2 and fades out. Beyond that alpha would be
    // negative, which drawRing() clamps.
    const double size = std::lerp(1.0, 2.0, (1 - way) * 5);
    drawRing(size, 2 - size);
  } else if (slid_) {
    // Reached when way is back near 0, after about 3 seconds. Clearing moves_ makes this call
    // hide() only once.
    moves_ = false;
    hide();
  } else {
    ring_->place(finger_->x(), finger_->y());
    drawRing(1, 1);
  }
}

}  // namespace quorbel
