#include "ui/popups/Showcase.h"

#include <algorithm>
#include <cmath>

#include "stage/Stage.h"
#include "ui/motion/chasingLight.h"

namespace quorbel {

namespace {

// Of the frame's picture: the rail around the face, the lower edge and its shadow.
constexpr double SIDE = 26, TOP = 25, BOTTOM = 36, RAIL = 15.5, RAIL_BOTTOM = 26, ROUND = 34;
constexpr double BULBS_APART = 31;
constexpr double REACH = 0.9;   // of the light, in parts of the frame from corner to corner
constexpr double RISEN = 4;     // the picture stands so much above the middle
constexpr double DAWN = 0.6;    // seconds, also of the way to rest
constexpr double TURNS = 0.35;  // radians a second

// On the upper right quarter of the rail, so far from the top: seen from the middle.
Point onRail(double way, double halfWidth, double halfHeight) {
  const double across = halfWidth - ROUND, corner = ROUND * M_PI / 2;
  if (way < across) return {way, -halfHeight};
  if (way > across + corner) return {halfWidth, ROUND - halfHeight + way - across - corner};
  const double angle = (way - across) / ROUND;
  return {across + ROUND * std::sin(angle), ROUND - halfHeight - ROUND * std::cos(angle)};
}

}  // namespace

void Showcase::build() {
  touchable(false);
  size_ = thing_->scale() / height_;
  draw();
  popIn_->add(thing_);
  addEventListener(ADDED_TO_STAGE, {this, &Showcase::open});
}

void Showcase::draw() {
  addChild(panel(frame_, width_, height_));
  addLight();
  addBulbs();
  addChild(thing_);
  centre();
}

void Showcase::resize(double height) {
  if (height == height_) return;
  height_ = height;
  bulbs_.clear();
  removeChildren();
  draw();
}

void Showcase::enlarge(double height) {
  resize(height);
  thing_->scale(size_ * height);
  centre();
}

void Showcase::addLight() {
  const auto face = make<Sprite>();
  face->clipRect(Rectangle{SIDE, TOP, width_ - 2 * SIDE, height_ - TOP - BOTTOM});
  rays_ = picture("limelight");
  rays_->centrePivot();
  rays_->scale(std::hypot(width_, height_) * REACH / rays_->width());
  rays_->place(width_ / 2, (height_ + TOP - BOTTOM) / 2);
  face->addChild(rays_);
  addChild(face);
}

void Showcase::addBulbs() {
  const double halfWidth = width_ / 2 - RAIL, halfHeight = (height_ - RAIL - RAIL_BOTTOM + 2) / 2;
  const double quarter = halfWidth + halfHeight - 2 * ROUND + ROUND * M_PI / 2;
  const int last = int(std::round(quarter / BULBS_APART));
  for (int i = 0; i <= last; ++i) {
    const Point at = onRail(quarter * i / last, halfWidth, halfHeight);
    for (const double side : {-1, 1}) {
      for (const double up : {-1, 1}) {
        if ((i == 0 && side < 0) || (i == last && up < 0)) continue;  // it has been there
        bulbs_.push_back(picture("frame_bulb"));
        bulbs_.back()->centrePivot();
        bulbs_.back()->place(width_ / 2 + side * at.x, RAIL - 2 + halfHeight + up * at.y);
        addChild(bulbs_.back());
      }
    }
  }
}

void Showcase::centre() {
  const Rectangle inside = thing_->bounds(this);
  const double middle = (height_ + TOP - BOTTOM) / 2 - RISEN, standing = height_ - BOTTOM - inside.height / 2;
  thing_->place(thing_->x() + width_ / 2 - inside.centre().x,
                thing_->y() + (stands_ ? standing : middle) - inside.centre().y);
}

void Showcase::stand() {
  stands_ = true;
  centre();
}

// The bulbs go on from top and bottom to the sides, and light runs over them until all rest at full strength.
void Showcase::shine(double seconds) {
  const double dawn = isLit_ ? 1 : std::min(seconds / DAWN, 1.0),
               runs = std::min((lively_ - seconds) / DAWN, 1.0);
  rays_->alpha(dawn);
  rays_->rotation(TURNS * (seconds - lively_));
  for (std::size_t i = 0; i < bulbs_.size(); ++i) {
    const double on = std::clamp(dawn * double(bulbs_.size()) - double(i), 0.0, 1.0);
    bulbs_[i]->alpha(on * (1 - runs * (1 - chasingLight(i, seconds))));
  }
}

void Showcase::open() {
  popIn_->hold();
  popIn_->start();
  if (lights_) lights_->cancel();
  lights_ = Stage::current()->clock()->tween(this, lively_);
  lights_->value(0, lively_, [this](double seconds) { shine(seconds); });
}

}  // namespace quorbel
