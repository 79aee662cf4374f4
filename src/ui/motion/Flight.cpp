#include "ui/motion/Flight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr double SPRING = 0.26;        // seconds: out of the place, before the way begins
constexpr double NEAR = 40, FAR = 75;  // points: so far around its upper half
constexpr double BELOW = 90;           // and always so far below the goal
constexpr double GOLDEN_PART = 0.618;  // neighbours are far apart
constexpr double LOWEST = 0.15;        // none beside the place, where its number stands
constexpr Point BEND{0.94, 0.06};      // of the way, across and up: it comes from below, beside the number
constexpr double GATHERS = 1.6;        // speed
constexpr double TILT = 0.5;           // radians, into the curve
constexpr double SMALL = 0.4, LARGE = 1.3, LANDS = 0.4;  // the last: it slips into the goal

double between(double from, double to, double part) { return from + (to - from) * part; }

}  // namespace

Flight::Flight(const char* picture, Point from, const DisplayObject& to, Callback<> landed)
    : picture_(picture), from_(from), to_(to.bounds(nullptr).centre()), landed_(std::move(landed)) {
  touchable(false);
}

void Flight::start(const std::vector<double>& landings) {
  Stage::current()->addChild(sharedOf(this));
  for (int i = 0; i < int(landings.size()); ++i) send(i, landings[std::size_t(i)]);
}

// Also those that haven't come out yet: soon nobody sees where they come from.
bool Flight::hurry() {
  constexpr double ALL_OUT = 0.1;  // seconds
  const int left = numChildren();
  for (int i = 0; i < left; ++i) dash(*childAt(i), ALL_OUT * i / left);
  return left > 0;
}

void Flight::dash(DisplayObject& thing, double after) {
  constexpr double DASH = 0.2;
  const double unit = Dimension::relativeScale();
  auto& clock = *Stage::current()->clock();
  clock.removeTweens(&thing);
  if (!thing.visible()) {
    thing.place(from_.x, from_.y);
    thing.scale(LARGE * unit);
  }
  auto dash = clock.tween(&thing, DASH, "easeIn");
  dash->moveTo(to_.x, to_.y).rotation(0).scale(LANDS * unit).delay(after);
  dash->onStart = {&thing, [&thing] { thing.visible(true); }};
  dash->onComplete = {this, [this, &thing] { land(thing); }};
}

void Flight::send(int number, double after) {
  const double unit = Dimension::relativeScale(), far = unit * (number % 2 ? FAR : NEAR),
               angle = M_PI * (LOWEST + (1 - 2 * LOWEST) * std::fmod(GOLDEN_PART * (number + 1), 1));
  const Point room{std::abs(from_.x - to_.x), std::max(from_.y - to_.y - unit * BELOW, 0.0)};
  const Point out{from_.x + std::min(far, room.x) * std::cos(angle),
                  from_.y - std::min(far, room.y) * std::sin(angle)};
  const auto thing = picture(picture_);
  thing->centrePivot();
  thing->visible(false);
  addChild(thing);
  const auto move = [this, thing = thing.get(), unit, out](double now) {
    const double sprung = std::sin(std::min(now / SPRING, 1.0) * M_PI / 2),
                 way = std::pow(std::max(now - SPRING, 0.0) / (SECONDS - SPRING), GATHERS);
    const auto curved = [way](double bend) { return 2 * bend * way * (1 - way) + way * way; };
    thing->place(between(between(from_.x, out.x, sprung), to_.x, curved(BEND.x)),
                 between(between(from_.y, out.y, sprung), to_.y, curved(BEND.y)));
    thing->rotation(TILT * std::sin(M_PI * way) * (to_.x < from_.x ? -1 : 1));
    thing->scale(unit * between(between(SMALL, LARGE, sprung), LANDS, way));
  };
  auto flight = Stage::current()->clock()->tween(thing.get(), SECONDS);
  flight->value(0, SECONDS, move);
  flight->delay(after);
  flight->onStart = {thing.get(), [thing = thing.get()] { thing->visible(true); }};
  flight->onComplete = {this, [this, thing = thing.get()] { land(*thing); }};
}

void Flight::land(DisplayObject& thing) {
  const auto self = sharedOf(this);  // the last one takes it along
  thing.removeFromParent(true);
  if (!numChildren()) removeFromParent();
  landed_();
}

}  // namespace quorbel
