#include "ui/motion/PopIn.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {

constexpr double SECONDS = 0.45, APART = 0.12, SMALL = 0.3;

// What moves inside the part meanwhile doesn't move the part.
TweenPtr grow(DisplayObject& part) {
  const double scale = part.scale();
  const Point place{part.x(), part.y()}, middle = part.bounds(part.parent()).centre();
  auto pop = make<Tween>(&part, SECONDS, "easeOutBack");
  pop->value([] { return SMALL; },
             [&part, scale, place, middle](double size) {
               part.scale(scale * size);
               part.place(middle.x + (place.x - middle.x) * size, middle.y + (place.y - middle.y) * size);
             },
             1);
  pop->onStart = {&part, [&part] { part.alpha(1); }};
  return pop;
}

}  // namespace

void PopIn::hold() {
  for (const auto& pop : std::exchange(pops_, {})) {
    if (!pop->finished()) pop->finish();
  }
  for (const auto& part : parts_) part->alpha(0);
}

void PopIn::start() {
  for (const auto& part : parts_) {
    if (!part->visible()) continue;
    pops_.push_back(grow(*part));
    pops_.back()->delay(APART * double(pops_.size() - 1));
    Stage::current()->clock()->add(pops_.back());
  }
}

}  // namespace quorbel
