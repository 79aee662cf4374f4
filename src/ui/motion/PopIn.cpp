#include "ui/motion/PopIn.h"

#include <cmath>

#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double SECONDS = 0.45, APART = 0.12, SMALL = 0.3;

// About its middle. What moves inside the part meanwhile doesn't move the part.
std::function<void(double)> resizing(DisplayObject& part) {
  const Point place{part.x(), part.y()}, middle = part.bounds(part.parent()).centre();
  return [&part, scale = part.scale(), place, middle](double size) {
    part.scale(scale * size);
    part.place(middle.x + (place.x - middle.x) * size, middle.y + (place.y - middle.y) * size);
  };
}

// At the end it has its own size again.
TweenPtr pop(DisplayObject& part, double from, double to, const char* easing) {
  const auto resize = resizing(part);
  auto pop = make<Tween>(&part, SECONDS, easing);
  pop->value([from] { return from; }, resize, to);
  pop->onStart = {&part, [&part] { part.alpha(1); }};
  pop->onComplete = {&part, [&part, resize, to] {
                       part.alpha(to);
                       resize(1);
                     }};
  return pop;
}

TweenPtr leap(DisplayObject& part) {
  constexpr double HIGHER = 0.14;
  auto leap = make<Tween>(&part, SECONDS);
  const auto beat = [resize = resizing(part)](double way) { resize(1 + HIGHER * std::sin(M_PI * way)); };
  leap->value([] { return 0.0; }, beat, 1);
  return leap;
}

// Up, down, and once more a little: it is flattened wherever it lands.
TweenPtr jump(DisplayObject& part) {
  constexpr double SECONDS = 0.8, LANDS = 0.6, HIGH = 0.3, AGAIN = 0.06, FLAT = 0.1;  // LANDS: of the way
  const Rectangle box = part.bounds(part.parent());
  auto jump = make<Tween>(&part, SECONDS);
  const auto move = [&part, y = part.y(), size = part.scale(), tall = box.height](double way) {
    const bool first = way < LANDS;
    const double now = first ? way / LANDS : (way - LANDS) / (1 - LANDS);
    const double flat = first ? 0 : FLAT * (1 - now) * (1 - now) * std::cos(2 * M_PI * now);
    part.scaleX(size * (1 + flat));
    part.scaleY(size * (1 - flat));
    part.y(y + tall * (flat / 2 - 4 * now * (1 - now) * (first ? HIGH : AGAIN)));
  };
  jump->value([] { return 0.0; }, move, 1);
  return jump;
}

// From before the screen onto it: it squashes there and springs back.
TweenPtr slam(DisplayObject& part, const Callback<>& landed) {
  constexpr double SLAM = 0.6, FALL = 0.36, FROM = 2.6, SQUASH = 0.14, SWINGS = 1.5;  // FALL: of the way
  auto slam = make<Tween>(&part, SLAM);
  const auto move = [&part, resize = resizing(part), landed, down = false](double way) mutable {
    if (way < FALL) {
      const double fallen = way / FALL;
      part.alpha(std::min(1.0, 2 * fallen));
      return resize(FROM + (1 - FROM) * fallen * fallen);
    }
    const double since = (way - FALL) / (1 - FALL);
    part.alpha(1);
    resize(1 - SQUASH * (1 - since) * (1 - since) * std::cos(2 * M_PI * SWINGS * since));
    if (!std::exchange(down, true) && landed) landed();
  };
  slam->value([] { return 0.0; }, move, 1);
  slam->onComplete = {&part, [resize = resizing(part)] { resize(1); }};
  return slam;
}

}  // namespace

void PopIn::hold() {
  finish();
  for (const auto& part : parts_) part->alpha(isHero(part) ? 1 : 0);
}

void PopIn::start() { run(SMALL, 1, "easeOutBack"); }
void PopIn::leave() { run(1, 0, "easeInBack"); }

void PopIn::run(double from, double to, const char* easing) {
  finish();
  for (const auto& part : parts_) {
    if (!part->visible()) continue;
    const bool comes = to > 0;
    pops_.push_back(comes && part == title_    ? slam(*part, landed_)
                    : comes && part == jumper_ ? jump(*part)
                    : comes && isHero(part)    ? leap(*part)
                                               : pop(*part, from, to, easing));
    pops_.back()->delay(APART * double(pops_.size() - 1));
    Stage::current()->clock()->add(pops_.back());
  }
}

void PopIn::finish() {
  for (const auto& pop : std::exchange(pops_, {})) {
    if (!pop->finished()) pop->finish();
  }
}

}  // namespace quorbel
