/*
 * Scrolls a clipped view under the finger. onTouch() mainly records where the finger is; onFrame()
 * settles whether the drag is a swipe or a scroll and then follows it, and the release goes to
 * onFingerUp(). Throws and the springing back from beyond the ends run as tweens made in
 * throwTo(). Drags and throws set the position through verticalScrollPosition(), which calls
 * onScrolled() so that the content can move along.
 */
#include "ui/lists/ScrollArea.h"

#include <algorithm>
#include <cmath>

#include "device/Clock.h"
#include "stage/Stage.h"
#include "ui/lists/ScrollerEvent.h"

namespace quorbel {

namespace {
constexpr double STILL = 4, ELASTICITY = 0.33;
constexpr double TAP = 20;  // what is under the finger may still take so small a drag as a tap
}  // namespace

void ScrollArea::build() {
  _ground = make<Quad>(_width, _height);
  _ground->alpha(0);
  addChild(_ground);
  addTouchListener({this, &ScrollArea::onTouch});
  addFrameListener({this, &ScrollArea::onFrame});
  addEventListener(REMOVED_FROM_STAGE, {this, &ScrollArea::stopDrag});
  resize();
}

void ScrollArea::resize() {
  _ground->width(_width);
  _ground->height(_height);
  clipRect(Rectangle{0, 0, _width, _height});
}

void ScrollArea::width(double v) {
  _width = v;
  resize();
}

void ScrollArea::height(double v) {
  _height = v;
  resize();
}

void ScrollArea::verticalScrollPosition(double v) {
  _position = v;
  onScrolled();
}

void ScrollArea::onTouch(const Touch& touch) {
  const Point at = touch.in(*this);
  if (touch.phase == TouchPhase::Began) {
    // Read before the throw is cancelled below, while it still shows whether the list was moving.
    const bool flies = _throw && !_throw->finished(), counts = onFingerDown(at);
    if (flies || !counts) stage()->takeTouch(*this);  // it only stops the list: no row is tapped
    if (_throw) _throw->cancel();
    if (!counts) return finishScrollingVertically();
    _drag = Drag::Undecided;
    _start = at;
    _from = _position;
    _grown = 0;
    _asked = false;
    _speed.begin(at.y, Clock::uptime());
  }
  _finger = at;
  if (touch.phase == TouchPhase::Ended && _drag != Drag::None) {
    _drag = Drag::None;
    onFingerUp(at, _speed.atRelease());
  }
}

void ScrollArea::onFrame() {
  if (_drag == Drag::Undecided) decide();
  // Not an else: a drag that decide() has just found to be a scroll already moves in this frame.
  if (_drag == Drag::Scrolling) follow();
}

void ScrollArea::decide() {
  const double left = _start.x - _finger.x, up = _start.y - _finger.y;
  if (std::abs(left) <= STILL && std::abs(up) <= STILL) return;
  // The way left must be more than twice the way up or down: 30 left and 10 up is a swipe, 30 left
  // and 20 up a scroll. A move to the right gives a negative value and so never counts.
  const bool sideways = left * 0.5 > std::abs(up);
  _drag = sideways && onSwipeLeft(_start) ? Drag::Swiping : Drag::Scrolling;
  if (_drag == Drag::Swiping) stage()->takeTouch(*this);
}

void ScrollArea::follow() {
  if (std::abs(_start.y - _finger.y) > TAP) stage()->takeTouch(*this);
  _speed.sample(_finger.y, Clock::uptime());
  // Past an end the list goes only a third as far as the finger: with a maximum of 500, a pull to
  // 530 gives 509.9.
  double position = _from + _grown + _start.y - _finger.y;
  if (position < 0) position *= ELASTICITY;
  if (position > _maximum) position = _maximum + (position - _maximum) * ELASTICITY;
  verticalScrollPosition(position);
  if (_asked || (position >= 0 && position <= _maximum)) return;
  _asked = true;
  dispatchEvent(position < 0 ? ScrollerEvent::GET_NEW : ScrollerEvent::GET_OLD);
}

void ScrollArea::throwVertically(double pixelsPerMS) {
  if (std::abs(pixelsPerMS) <= Throw::SLOWEST) return finishScrollingVertically();
  const auto flight = Throw::from(_position, pixelsPerMS, _maximum);
  throwTo(flight.target, flight.seconds);
}

void ScrollArea::throwTo(double position, double seconds) {
  if (_throw) _throw->cancel();
  if (position == _position) return finishScrollingVertically();
  if (seconds <= 0) return verticalScrollPosition(position);
  _grown = 0;
  _throw = make<Tween>(this, seconds, "easeOut");
  // The tween counts without what has been added above since it began: a throw to 300 ends at 400
  // if 100 came in, so it stops at the same content.
  _throw->value([this] { return _position - _grown; },
                [this](double v) { verticalScrollPosition(v + _grown); }, position);
  _throw->onComplete = {this, &ScrollArea::finishScrollingVertically};
  Stage::current()->clock()->add(_throw);
}

// This and throwTo() call each other, but the clamped target lies within the range, so one spring
// back is enough.
void ScrollArea::finishScrollingVertically() {
  const double within = std::clamp(_position, 0.0, _maximum);
  if (within != _position) throwTo(within, _elasticSnapDuration);
}

// _grown carries the shift into a drag or throw under way, which would otherwise go back to the
// old position.
void ScrollArea::grownAbove(double height) {
  _position += height;
  _grown += height;
}

}  // namespace quorbel
