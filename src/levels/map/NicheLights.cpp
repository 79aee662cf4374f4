#include "levels/map/NicheLights.h"

#include <cmath>

namespace quorbel {

namespace {

// The line of bulbs as assets/pictures/corridor.svg has it: straight from the middle, round a corner, and
// down.
constexpr struct {
  double straight, across, down, apart;
} NICHES[] = {{142, 80, 80, 38.6}, {40, 174, 184, 37.6}};
constexpr double TOP = 146, FOOT = 612;
constexpr int TRAIL = 6, HIDDEN = 2;  // bulbs; the first ones by the niche's crown
constexpr double FIRST = 1.5, EVERY = 6, SPEED = 22, SIZE = 0.8;  // seconds, bulbs a second

std::vector<Point> bulbsOf(int niche) {
  const auto& line = NICHES[niche];
  std::vector<Point> bulbs{{0, TOP}};
  Point last = bulbs[0];
  double since = 0;
  const auto walk = [&](Point to) {
    since += std::hypot(to.x - last.x, to.y - last.y);
    last = to;
    if (since < line.apart) return;
    since -= line.apart;
    bulbs.push_back(to);
  };
  for (double x = 1; x <= line.straight; ++x) walk({x, TOP});
  for (double turn = 0; turn < M_PI / 2; turn += 0.004)
    walk({line.straight + line.across * std::sin(turn), TOP + line.down * (1 - std::cos(turn))});
  for (double y = TOP + line.down; y <= FOOT; ++y) walk({line.straight + line.across, y});
  return bulbs;
}

}  // namespace

void NicheLights::build() {
  touchable(false);
  for (int niche = 0; niche < 2; ++niche) bulbs_[std::size_t(niche)] = bulbsOf(niche);
  for (int i = 0; i < 2 * TRAIL; ++i) {
    lights_.push_back(picture("way_light", SIZE));
    lights_.back()->centrePivot();
    lights_.back()->visible(false);
    addChild(lights_.back());
  }
  addFrameListener({this, &NicheLights::onFrame});
}

void NicheLights::around(int page) {
  if (std::exchange(page_, page) != page) time_ = 0;
}

void NicheLights::onFrame(double seconds) {
  const auto& bulbs = bulbs_[std::size_t(page_ & 1)];
  const int all = int(bulbs.size());
  const bool runs = time_ > FIRST && std::fmod(time_ - FIRST, EVERY) * SPEED < all + TRAIL;
  if (!runs && !awake()) return;  // a run that has begun comes to its end
  time_ += seconds;
  const int first = time_ < FIRST ? -1 : int(std::fmod(time_ - FIRST, EVERY) * SPEED);
  for (int i = 0; i < 2 * TRAIL; ++i) {
    const auto& light = lights_[std::size_t(i)];
    const int behind = i / 2, at = first - behind;
    light->visible(at >= HIDDEN && at < all);
    if (!light->visible()) continue;
    const Point place = bulbs[std::size_t(at)];
    light->place(i % 2 ? place.x : -place.x, place.y);
    light->alpha(1 - double(behind) / TRAIL);
  }
}

}  // namespace quorbel
