/*
 * Keeps movement and size apart in two nested layers. The content hangs in containerLayer_, which
 * takes the scale and size set from outside; animatedLayer_ around it takes only the breathing and
 * squashing. onFrame() moves time_, a tween moves downScale_, and draw() turns both into the scale
 * of the outer layer.
 */
#include "ui/motion/Jelly.h"

#include <cmath>

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double DOWN_SCALE = 0.9, PRESS = 0.8, DEPTH = 0.07, HOPPING = 0.6;
}

void Jelly::build() {
  animatedLayer_ = make<Sprite>();
  containerLayer_ = make<Sprite>();
  animatedLayer_->addChild(containerLayer_);
  Sprite::addChildAt(animatedLayer_, 0);
  if (standing_) startJellyAnimation();
}

void Jelly::addChild(const DisplayPtr& child) { containerLayer_->addChild(child); }

void Jelly::removeChild(const DisplayPtr& child, bool disposing) {
  containerLayer_->removeChild(child, disposing);
  Sprite::removeChild(child, disposing);
}

void Jelly::startJellyAnimation() {
  time_ = 0;
  centre();
  draw();
  addFrameListener({this, &Jelly::onFrame});
}

void Jelly::stopJellyAnimation() {
  time_ = 0;
  removeFrameListener({this, &Jelly::onFrame});
  draw();
}

void Jelly::animated(bool v) {
  standing_ = v;
  if (v)
    startJellyAnimation();
  else
    stopJellyAnimation();
}

void Jelly::onFrame(double seconds) {
  constexpr int STEPS = 30;  // a second: less than a pixel each
  if (!animated() || !awake()) return;
  time_ = std::fmod(time_ + seconds, 1.0);
  if (stirs(STEPS)) draw();
}

void Jelly::draw() {
  // Over a second the width falls from 1 to 0.965 and comes back. The height is its inverse, at
  // most 1.036, so the area stays the same.
  const double across = 1 - DEPTH * (time_ < 0.5 ? time_ : 1 - time_);
  animatedLayer_->scaleX(across * downScale_);
  animatedLayer_->scaleY(1 / across * downScale_);
}

// The layer stands at its pivot, so scaling leaves the middle where it is.
void Jelly::centre() {
  const Point middle = atRest().centre();
  animatedLayer_->pivotX(middle.x);
  animatedLayer_->pivotY(middle.y);
  animatedLayer_->place(middle.x, middle.y);
}

// pressed_ keeps animated() true, so content that otherwise stands still breathes under the finger
// too. It is cleared when the tween of setUp() or hop() ends.
void Jelly::setDown() {
  pressed_ = true;
  startJellyAnimation();
  squash(DOWN_SCALE, false);
}

void Jelly::setUp() { squash(1, true); }

void Jelly::squash(double to, bool ends) {
  auto press = make<Tween>(this, PRESS, "easeOutElastic");
  press->value([this] { return downScale_; },
               [this](double v) {
                 downScale_ = v;
                 draw();
               },
               to);
  move(press, ends);
}

void Jelly::hop(double height) {
  centre();
  auto hop = make<Tween>(this, HOPPING);
  hop->value(0, 1, [this, height](double way) {
    // Three half waves that die out: with a height of 0.2 about 1.14 at a sixth of the way, 0.95
    // in the middle and 1 at the end.
    downScale_ = 1 + height * std::sin(way * 3 * M_PI) * (1 - way) * (1 - way);
    draw();
  });
  move(hop, true);
}

void Jelly::move(const TweenPtr& press, bool ends) {
  // Two tweens at once would both write downScale_.
  if (press_) press_->cancel();
  press_ = press;
  if (ends) {
    const auto onReleased = [this] {
      pressed_ = false;
      if (!standing_) stopJellyAnimation();
    };
    press_->onComplete = {this, onReleased};
  }
  if (auto* shown = Stage::current()) shown->clock()->add(press_);
}

double Jelly::scaleX() const { return containerLayer_->scaleX(); }
double Jelly::scaleY() const { return containerLayer_->scaleY(); }

void Jelly::scaleX(double v) {
  containerLayer_->scaleX(v);
  centre();
}

void Jelly::scaleY(double v) {
  containerLayer_->scaleY(v);
  centre();
}

double Jelly::width() const { return containerLayer_->width(); }
double Jelly::height() const { return containerLayer_->height(); }

void Jelly::width(double v) {
  // At scale 1 the layer shows its natural width: content 50 wide then needs 2 for a width of 100.
  // Empty content has width 0 and stays at 1.
  containerLayer_->scaleX(1);
  if (const double natural = containerLayer_->width(); natural != 0) scaleX(v / natural);
}

void Jelly::height(double v) {
  containerLayer_->scaleY(1);
  if (const double natural = containerLayer_->height(); natural != 0) scaleY(v / natural);
}

Rectangle Jelly::drawn() const { return matrix().bounds(containerLayer_->bounds(this)); }

// Seen from the layer that moves, so that layer's own scale doesn't count.
Rectangle Jelly::atRest() const { return containerLayer_->bounds(animatedLayer_.get()); }

void Jelly::setHitArea(const Rectangle& area) {
  if (hitArea_) Sprite::removeChild(hitArea_, true);
  hitArea_ = make<Quad>(area.width, area.height);
  hitArea_->alpha(0);
  hitArea_->touchable(false);  // the stage asks for it by hitNear()
  // With content 100 wide and an area 140 wide at x 0 this gives -20, so 20 stick out on each
  // side.
  hitArea_->place(area.x + (width() - area.width) / 2, area.y + (height() - area.height) / 2);
  Sprite::addChildAt(hitArea_, numChildren());
}

void Jelly::dispose() {
  if (disposed()) return;
  if (press_) press_->cancel();
  stopJellyAnimation();
  Sprite::dispose();
}

}  // namespace quorbel
