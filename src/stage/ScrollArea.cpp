#include "stage/ScrollArea.h"

#include <algorithm>
#include <cmath>

#include "device/Clock.h"
#include "stage/Painter.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double STILL = 4, ELASTICITY = 0.33;
constexpr std::int64_t PAUSE = 500;  // milliseconds
constexpr double TAP = 20;           // what is under the finger may still take so small a drag as a tap
}  // namespace

void ScrollArea::build() {
  ground_ = make<Quad>(width_, height_);
  ground_->alpha(0);
  addChild(ground_);
  addTouchListener({this, &ScrollArea::onTouch});
  addFrameListener({this, &ScrollArea::onFrame});
  addEventListener(REMOVED_FROM_STAGE, {this, &ScrollArea::stopDrag});
  resize();
}

void ScrollArea::resize() {
  ground_->width(width_);
  ground_->height(height_);
  clipRect(Rectangle{0, 0, width_, height_});
}

void ScrollArea::width(double v) {
  width_ = v;
  resize();
}

void ScrollArea::height(double v) {
  height_ = v;
  resize();
}

void ScrollArea::verticalScrollPosition(double v) {
  grownAbove(std::clamp(v, 0.0, maximum_) - position_);
  onScrolled();
}

void ScrollArea::moveTo(double position) {
  position_ = position;
  onScrolled();
}

void ScrollArea::take() {
  taken_ = true;
  stage()->takeTouch(*this);
}

void ScrollArea::render(Painter& painter) {
  painter.fade(FadingEnds::of(height_, position_, maximum_ - position_, fading_));
  Sprite::render(painter);
}

// So that everybody sees it: a throw creeps over its last points, when a row can be aimed at again.
bool ScrollArea::isFlying() const {
  return throw_ && !throw_->finished() && throw_->progress() > 0 &&
         std::abs(aim_ + grown_ - position_) > STILL;
}

void ScrollArea::onTouch(const Touch& touch) {
  const Point at = touch.in(*this);
  if (touch.phase == TouchPhase::Began) {
    const bool flies = isFlying(), counts = onFingerDown(at);
    taken_ = false;
    if (flies || !counts) take();  // it only stops the list: no row is tapped
    stopHere();
    if (!counts) return finishScrollingVertically();
    drag_ = Drag::Undecided;
    start_ = at;
    from_ = position_;
    grown_ = 0;
    pulled_ = false;
    speed_.begin(at.y, Clock::uptime());
  }
  finger_ = at;
  if (touch.phase == TouchPhase::Ended && drag_ != Drag::None) {
    drag_ = Drag::None;
    onFingerUp(at, speed_.atRelease());
  }
}

void ScrollArea::onFrame() {
  if (drag_ == Drag::Undecided) decide();
  if (drag_ == Drag::Scrolling) follow();
}

void ScrollArea::decide() {
  const double left = start_.x - finger_.x, up = start_.y - finger_.y;
  if (std::abs(left) <= STILL && std::abs(up) <= STILL) return;
  const bool sideways = left * 0.5 > std::abs(up);
  drag_ = sideways && onSwipeLeft(start_) ? Drag::Swiping : Drag::Scrolling;
  if (drag_ == Drag::Swiping) take();
}

void ScrollArea::follow() {
  if (std::abs(start_.y - finger_.y) > TAP) take();
  speed_.sample(finger_.y, Clock::uptime());
  double position = from_ + grown_ + start_.y - finger_.y;
  if (position < 0) position *= ELASTICITY;
  if (position > maximum_) position = maximum_ + (position - maximum_) * ELASTICITY;
  moveTo(position);
  pullTo(position);
}

void ScrollArea::pullTo(double position) {
  if (pulled_ || (position >= 0 && position <= maximum_)) return;
  pulled_ = true;
  onPulledBeyond(position < 0);
}

// Notches that come without a pause are one turn, as the moves of a finger are one touch.
bool ScrollArea::turnWheel(double notches) {
  const auto now = Clock::uptime();
  if (now - std::exchange(wheelTurned_, now) > PAUSE) pulled_ = false;
  stopHere();
  const double position = position_ + notches * NOTCH * height_;
  verticalScrollPosition(position);
  pullTo(position);
  return true;
}

void ScrollArea::throwVertically(double pixelsPerMS) {
  if (std::abs(pixelsPerMS) <= Throw::SLOWEST) return finishScrollingVertically();
  const auto flight = Throw::from(position_, pixelsPerMS, maximum_);
  throwTo(flight.target, flight.seconds);
}

void ScrollArea::throwTo(double position, double seconds) {
  stopHere();
  if (position == position_) return finishScrollingVertically();
  if (seconds <= 0) return moveTo(position);
  fly(position, seconds, "easeOut");
}

void ScrollArea::glideTo(double position, double delay) {
  constexpr double SHORTEST = 0.8, LONGEST = 1.8, SPEED = 3000;  // seconds, points a second
  if (drag_ != Drag::None) return;
  stopHere();
  const double to = std::clamp(position, 0.0, maximum_);
  fly(to, std::clamp(std::abs(to - position_) / SPEED, SHORTEST, LONGEST), "easeInOut", delay);
}

void ScrollArea::fly(double position, double seconds, const char* easing, double delay) {
  grown_ = 0;
  aim_ = position;
  throw_ = Stage::current()->clock()->tween(this, seconds, easing);
  throw_->delay(delay).value([this] { return position_ - grown_; }, [this](double v) { moveTo(v + grown_); },
                             position);
  throw_->onComplete = {this, &ScrollArea::finishScrollingVertically};
}

void ScrollArea::stopHere() {
  if (throw_) throw_->cancel();
}

void ScrollArea::finishScrollingVertically() {
  const double within = std::clamp(position_, 0.0, maximum_);
  if (within != position_) throwTo(within, _elasticSnapDuration);
}

void ScrollArea::grownAbove(double height) {
  position_ += height;
  grown_ += height;
}

}  // namespace quorbel
