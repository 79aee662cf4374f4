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

TweenPtr pop(DisplayObject& part) {
  auto pop = make<Tween>(&part, SECONDS, "easeOutBack");
  pop->value([] { return SMALL; }, resizing(part), 1);
  pop->onStart = {&part, [&part] { part.alpha(1); }};
  pop->onComplete = {&part, [&part] { part.alpha(1); }};  // also if it has never started
  return pop;
}

TweenPtr beat(DisplayObject& part) {
  constexpr double HIGHER = 0.14;
  auto beat = make<Tween>(&part, SECONDS);
  const auto move = [resize = resizing(part)](double way) { resize(1 + HIGHER * std::sin(M_PI * way)); };
  beat->value([] { return 0.0; }, move, 1);
  return beat;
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

// Up towards the player and back onto its place: it squashes there and springs back.
TweenPtr slam(DisplayObject& part, const Callback<>& landed) {
  constexpr double SLAM = 0.65, FALL = 0.4, NEARER = 0.16,
                   HIGH = 0.45;  // FALL: of the way; HIGH: of its height
  constexpr double SQUASH = 0.14, SWINGS = 1.5;
  auto slam = make<Tween>(&part, SLAM);
  const double high = HIGH * part.bounds(part.parent()).height;
  const auto move = [&part, resize = resizing(part), high, landed, down = false](double way) mutable {
    if (way < FALL) {
      const double now = way / FALL, up = 4 * now * (1 - now);
      resize(1 + NEARER * up);
      return part.y(part.y() - high * up);
    }
    const double since = (way - FALL) / (1 - FALL);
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

void PopIn::start() {
  run([this](const DisplayPtr& part) {
    return part == title_    ? slam(*part, landed_)
           : part == jumper_ ? jump(*part)
           : isHero(part)    ? beat(*part)
                             : pop(*part);
  });
}

void PopIn::leap() {
  run([](const DisplayPtr& part) { return beat(*part); });
}

void PopIn::run(const std::function<TweenPtr(const DisplayPtr&)>& motion) {
  finish();
  for (const auto& part : parts_) {
    if (!part->visible()) continue;
    pops_.push_back(motion(part));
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
