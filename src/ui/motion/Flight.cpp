#include "ui/motion/Flight.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr double SPRING = 0.26, APART = 0.07;  // seconds: out of the heap, one after another
constexpr double NEAR = 90, FAR = 150;         // points: they spring up around the upper half of the place
constexpr double BELOW = 90;                   // and stay so far below their goal
constexpr double GOLDEN_PART = 0.618;          // neighbours are far apart
constexpr double LOWEST = 0.15;                // none beside the place, where its number stands
constexpr double FLOAT = 5, BEAT = 0.9;        // points, seconds: while they wait

double between(double from, double to, double part) { return from + (to - from) * part; }

}  // namespace

void flyTo(const DisplayObject& part, const char* name, const std::vector<double>& landings, Point from,
           const Callback<>& landed) {
  auto& stage = *Stage::current();
  const double unit = Dimension::relativeScale();
  const Point goal = part.bounds(nullptr).centre();
  const Point room{std::abs(from.x - goal.x), std::max(from.y - goal.y - unit * BELOW, 0.0)};
  for (int i = 0; i < int(landings.size()); ++i) {
    const double lands = FLIGHT + landings[std::size_t(i)], springs = std::min(APART * i, lands - FLIGHT);
    const double leaves = lands - springs - (FLIGHT - SPRING);
    const double angle = M_PI * (LOWEST + (1 - 2 * LOWEST) * std::fmod(GOLDEN_PART * (i + 1), 1)),
                 far = unit * (i % 2 ? FAR : NEAR);
    const Point heap{from.x + std::min(far, room.x) * std::cos(angle),
                     from.y - std::min(far, room.y) * std::sin(angle)};
    const auto thing = picture(name);
    thing->centrePivot();
    thing->touchable(false);
    thing->visible(false);
    thing->place(from.x, from.y);
    stage.addChild(thing);
    auto flight = make<Tween>(thing.get(), lands - springs);
    flight->value([] { return 0.0; },
                  [thing = thing.get(), from, heap, goal, unit, leaves](double now) {
                    const double out = std::sin(std::min(now / SPRING, 1.0) * M_PI / 2);
                    const double off = std::max(now - leaves, 0.0) / (FLIGHT - SPRING),
                                 way = off * std::sqrt(off), left = 1 - way;
                    const double rise = unit * FLOAT * left * std::sin(2 * M_PI * now / BEAT);
                    // Sideways first, then up from below: what stands beside the goal can be read.
                    thing->place(between(between(from.x, heap.x, out), goal.x, 1 - std::pow(left, 4)),
                                 between(between(from.y, heap.y, out), goal.y, way * way) - rise);
                    thing->scale(unit * between(0.3 + 0.9 * out, 0.6, way));
                  },
                  lands - springs);
    flight->delay(springs);
    flight->onStart = {thing.get(), [thing = thing.get()] { thing->visible(true); }};
    flight->onComplete = {thing.get(), [thing = thing.get(), landed] {
                            thing->removeFromParent(true);
                            landed();
                          }};
    stage.clock()->add(flight);
  }
}

}  // namespace quorbel
