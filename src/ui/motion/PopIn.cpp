#include "ui/motion/PopIn.h"

#include <algorithm>
#include <cmath>
#include <utility>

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
  pop->value(SMALL, 1, resizing(part));
  pop->onStart = {&part, [&part] { part.alpha(1); }};
  pop->onComplete = {&part, [&part] { part.alpha(1); }};  // also if it has never started
  return pop;
}

TweenPtr beat(DisplayObject& part) {
  constexpr double HIGHER = 0.14;
  auto beat = make<Tween>(&part, SECONDS);
  const auto move = [resize = resizing(part)](double way) { resize(1 + HIGHER * std::sin(M_PI * way)); };
  beat->value(0, 1, move);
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
  jump->value(0, 1, move);
  return jump;
}

// From above and nearer to the player onto its place: it is flattened there, bounces once and springs back.
TweenPtr fall(DisplayObject& part, const Callback<>& landed) {
  constexpr double SECONDS = 0.65, NEARER = 0.45;
  constexpr double FALL = 0.36, HIGH = 0.7;  // of the way; of its height
  constexpr double FLAT = 0.16, SWINGS = 1.5, AGAIN = 0.07;
  const Point place{part.x(), part.y()};
  const Rectangle box = part.bounds(part.parent());
  const auto put = [&part, place, size = part.scale(), middle = box.centre()](double x, double y,
                                                                              double rise) {
    part.scaleX(size * x);
    part.scaleY(size * y);
    part.place(middle.x + (place.x - middle.x) * x, middle.y + (place.y - middle.y) * y - rise);
  };
  const auto move = [&part, put, landed, tall = box.height, down = false](double way) mutable {
    if (way < FALL) {
      const double left = 1 - way * way / FALL / FALL, size = 1 + NEARER * left;
      part.alpha(std::min(1.0, 6 * way / FALL));
      return put(size, size, HIGH * tall * left);
    }
    const double now = (way - FALL) / (1 - FALL);
    const double flat = FLAT * (1 - now) * (1 - now) * std::cos(2 * M_PI * SWINGS * now);
    part.alpha(1);
    put(1 + flat, 1 - flat, tall * (4 * AGAIN * now * (1 - now) - flat / 2));
    if (!std::exchange(down, true) && landed) landed();
  };
  auto fall = make<Tween>(&part, SECONDS);
  fall->value(0, 1, move);
  return fall;
}

}  // namespace

void PopIn::hold() {
  finish();
  for (const auto& [part, motion, landed] : parts_) part->alpha(motion == LEAPS || motion == JUMPS ? 1 : 0);
}

void PopIn::start() {
  run([](const Part& one) {
    switch (one.motion) {
      case LEAPS:
        return beat(*one.part);
      case JUMPS:
        return jump(*one.part);
      case FALLS:
        return fall(*one.part, one.landed);
      default:
        return pop(*one.part);
    }
  });
}

void PopIn::leap() {
  run([](const Part& one) { return beat(*one.part); });
}

void PopIn::run(const std::function<TweenPtr(const Part&)>& motion) {
  finish();
  for (const auto& one : parts_) {
    if (!one.part->visible()) continue;
    pops_.push_back(motion(one));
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
