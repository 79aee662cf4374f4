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
    pops_.push_back(isHero(part) && to > 0 ? leap(*part) : pop(*part, from, to, easing));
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
