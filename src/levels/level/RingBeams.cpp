#include "levels/level/RingBeams.h"

#include <cmath>

#include "core/Dimension.h"
#include "stage/Tween.h"

namespace quorbel {

namespace {
constexpr double REACHES = 1.2;  // of the way to its aim: behind it the light fades away
// Of the stage, on its right side; the picture's beam is narrower.
constexpr double WIDTH = 0.56;
constexpr Point LAMP{0.47, -0.53}, FIRST{0.3, 0.35};  // where it begins to search
constexpr std::uint32_t COLOR = 0xA88CC8;
constexpr double SECONDS = 1.1, LATER = 0.15, SWITCH = 0.3;

Point ofStage(Point part, double side) {
  return {side * part.x * Dimension::stageWidth(), part.y * Dimension::stageHeight()};
}
}  // namespace

void RingBeams::build() {
  touchable(false);
  for (std::size_t i = 0; i < beams_.size(); ++i) {
    beams_[i] = picture("ring_beam");
    beams_[i]->name("beam");
    beams_[i]->box(WIDTH * Dimension::stageWidth(), REACHES);  // times its way
    beams_[i]->pivotX(beams_[i]->width() / 2);
    beams_[i]->color(COLOR);
    beams_[i]->filter(Filter::light());
    const Point lamp = ofStage(LAMP, i ? 1 : -1);
    beams_[i]->place(lamp.x, lamp.y);
    addChild(beams_[i]);
  }
  search();
}

void RingBeams::aim(std::size_t beam, Point at) {
  aims_[beam] = at;
  auto& light = *beams_[beam];
  const double x = at.x - light.x(), y = at.y - light.y();
  light.rotation(std::atan2(-x, y));
  light.scaleY(std::hypot(x, y));
}

void RingBeams::search() {
  alpha(0);
  for (std::size_t i = 0; i < beams_.size(); ++i) aim(i, ofStage(FIRST, i ? -1 : 1));
}

void RingBeams::shine(AnimationClock& clock, bool on) { clock.tween(this, SWITCH)->alpha(on ? 1 : 0); }

void RingBeams::find(AnimationClock& clock, Point at) {
  clock.removeTweens(this);
  shine(clock, true);
  for (std::size_t i = 0; i < beams_.size(); ++i) {
    const Point from = aims_[i];
    auto turn = clock.tween(this, SECONDS, "easeOutBack");
    turn->delay(double(i) * LATER);
    turn->value(0, 1, [this, i, from, at](double way) {
      aim(i, {from.x + (at.x - from.x) * way, from.y + (at.y - from.y) * way});
    });
  }
}

}  // namespace quorbel
