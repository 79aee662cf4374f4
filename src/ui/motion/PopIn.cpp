#include "ui/motion/PopIn.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double SECONDS = 0.45, APART = 0.12, SMALL = 0.3;

// What moves inside the part meanwhile doesn't move the part. At the end it has its own size again.
TweenPtr pop(DisplayObject& part, double from, double to, const char* easing) {
  const double scale = part.scale();
  const Point place{part.x(), part.y()}, middle = part.bounds(part.parent()).centre();
  const auto resize = [&part, scale, place, middle](double size) {
    part.scale(scale * size);
    part.place(middle.x + (place.x - middle.x) * size, middle.y + (place.y - middle.y) * size);
  };
  auto pop = make<Tween>(&part, SECONDS, easing);
  pop->value([from] { return from; }, resize, to);
  pop->onStart = {&part, [&part] { part.alpha(1); }};
  pop->onComplete = {&part, [&part, resize, to] {
                       part.alpha(to);
                       resize(1);
                     }};
  return pop;
}

}  // namespace

void PopIn::hold() {
  finish();
  for (const auto& part : parts_) part->alpha(0);
}

void PopIn::start() { run(SMALL, 1, "easeOutBack"); }
void PopIn::leave() { run(1, 0, "easeInBack"); }

void PopIn::run(double from, double to, const char* easing) {
  finish();
  for (const auto& part : parts_) {
    if (!part->visible()) continue;
    pops_.push_back(pop(*part, from, to, easing));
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
