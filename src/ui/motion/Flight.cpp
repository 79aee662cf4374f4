#include "ui/motion/Flight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr double SECONDS = 0.75, APART = 0.07;
constexpr double SPRING = 0.35;         // of the way in time: out of the heap, then off
constexpr double NEAR = 90, FAR = 150;  // points: they spring up around the upper half of the place
constexpr double BELOW = 90;            // and stay so far below their goal
constexpr double GOLDEN_PART = 0.618;   // neighbours are far apart

double between(double from, double to, double part) { return from + (to - from) * part; }

}  // namespace

void flyTo(const DisplayObject& part, const char* name, int number, Point from, const Callback<>& landed) {
  auto& stage = *Stage::current();
  const double unit = Dimension::relativeScale();
  const Point goal = part.bounds(nullptr).centre();
  const Point room{std::abs(from.x - goal.x), std::max(from.y - goal.y - unit * BELOW, 0.0)};
  for (int i = 0; i < number; ++i) {
    const double angle = M_PI * std::fmod(GOLDEN_PART * (i + 1), 1), far = unit * (i % 2 ? FAR : NEAR);
    const Point heap{from.x + std::min(far, room.x) * std::cos(angle),
                     from.y - std::min(far, room.y) * std::sin(angle)};
    const auto thing = picture(name);
    thing->centrePivot();
    thing->touchable(false);
    thing->visible(false);
    thing->place(from.x, from.y);
    stage.addChild(thing);
    auto flight = make<Tween>(thing.get(), SECONDS);
    flight->value([] { return 0.0; },
                  [thing = thing.get(), from, heap, goal, unit](double now) {
                    const double out = std::sin(std::min(now / SPRING, 1.0) * M_PI / 2);
                    const double off = std::max(now - SPRING, 0.0) / (1 - SPRING), way = off * std::sqrt(off);
                    // Sideways first, then up from below: what stands beside the goal can be read.
                    thing->place(between(between(from.x, heap.x, out), goal.x, way * (2 - way)),
                                 between(between(from.y, heap.y, out), goal.y, way * way));
                    thing->scale(unit * between(0.3 + 0.9 * out, 0.6, way));
                  },
                  1);
    flight->delay(APART * i);
    flight->onStart = {thing.get(), [thing = thing.get()] { thing->visible(true); }};
    flight->onComplete = {thing.get(), [thing = thing.get(), landed] {
                            thing->removeFromParent(true);
                            landed();
                          }};
    stage.clock()->add(flight);
  }
}

}  // namespace quorbel
