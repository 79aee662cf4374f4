#include "levels/level/RingStage.h"

#include <algorithm>
#include <cmath>

#include "ui/motion/chasingLight.h"

namespace quorbel {

namespace {

constexpr double WIDTH = 299, HEIGHT = 348;  // from the middle of the stage to the middle of the way
constexpr Point MIDDLE{320, 388};            // of its picture
constexpr double LOWEST = 816;
constexpr double BETWEEN = 25, HOLLOW = 88;  // from bulb to bulb, and from a hollow's middle to the first one
constexpr double BULBS_A_SECOND = 40;
constexpr int PLACES = 6, BELOW = 3;  // the last one: bulbs on each half of a hollow's ground

ImagePtr centred(const char* name, double scale, Point at) {
  auto image = picture(name, scale);
  image->centrePivot();
  image->place(at.x, at.y);
  return image;
}

}  // namespace

double RingStage::foot(const LevelLayout& layout) { return (LOWEST - MIDDLE.y) * layout.scale; }

void RingStage::build() {
  touchable(false);
  addFrameListener({this, &RingStage::onFrame});
  addGround();
  const int places = int(reach_.size()) - 1;
  for (int place = 0; place < places; ++place) {
    addWay(place);
    reach_[std::size_t(place) + 1] = int(lights_.size());
  }
  for (const auto& light : lights_) addChild(light);
  beams_ = make<RingBeams>();
  addChild(beams_);  // below the hollows, which stay dark
  for (int i = 0; i < places; ++i) {
    auto& hollow = hollows_[std::size_t(i)] = make<Hollow>();
    hollow->scale(layout_.scale);
    hollow->place(at(i).x, at(i).y);
    addChild(hollow);
  }
}

Point RingStage::at(int place) const {
  if (place >= PLACES) return {};
  const Point at = layout_.champion(place);
  return {at.x - layout_.centre.x, at.y - layout_.centre.y};
}

// The stage itself, and the shadow that it throws.
void RingStage::addGround() {
  const double scale = layout_.scale;
  constexpr double SHADOW = 0.5, WIDE = 760, HIGH = 900, BELOW = 62;
  const auto shadow = centred("soft_disc", 1, {0, BELOW * scale});
  shadow->scaleX(WIDE * scale / shadow->width());
  shadow->scaleY(HIGH * scale / shadow->height());
  shadow->color(0x14052E);
  shadow->alpha(SHADOW);
  addChild(shadow);
  for (const double side : {1, -1}) {  // the picture is its left half
    const auto half = picture("orbit");
    half->window({0, 0, MIDDLE.x / half->width(), 1});
    half->box(MIDDLE.x, half->height());
    half->pivotX(MIDDLE.x);
    half->pivotY(MIDDLE.y);
    half->scaleX(side * scale);
    half->scaleY(scale);
    addChild(half);
  }
  addInlay();
}

// Around the portrait. The picture is a quarter of it.
void RingStage::addInlay() {
  constexpr double RADIUS = 200;
  for (const Point side : {Point{1, 1}, Point{-1, 1}, Point{1, -1}, Point{-1, -1}}) {
    const auto quarter = picture("orbit_inlay");
    quarter->window({0, 0, RADIUS / quarter->width(), RADIUS / quarter->height()});
    quarter->box(RADIUS, RADIUS);
    quarter->pivotX(RADIUS);
    quarter->pivotY(RADIUS);
    quarter->scaleX(side.x * layout_.scale);
    quarter->scaleY(side.y * layout_.scale);
    addChild(quarter);
  }
}

// From one place to the next, as many bulbs as there is room for. Some lie below the hollows, for when those
// are away; they never shine.
void RingStage::addWay(int place) {
  const double across = WIDTH * layout_.scale, down = HEIGHT * layout_.scale;
  const auto angle = [&](int of) { return std::atan2(at(of % 6).y / down, at(of % 6).x / across); };
  const double from = angle(place);
  double turn = angle(place + 1) - from;
  if (turn > 0) turn -= 2 * M_PI;  // the way runs to the right below, and back above
  const double length = -turn * std::hypot(across, down) / M_SQRT2, hidden = HOLLOW * layout_.scale / length;
  const int steps = std::max(1, int(std::lround((1 - 2 * hidden) * length / (BETWEEN * layout_.scale))));
  for (int i = -BELOW; i <= steps + BELOW; ++i) {
    const int seen = std::clamp(i, 0, steps);
    const double way = hidden + (1 - 2 * hidden) * seen / steps + hidden * (i - seen) / (BELOW + 0.5);
    const double here = from + turn * way;
    const Point bulb{std::cos(here) * across, std::sin(here) * down};
    addChild(centred("way_bulb", layout_.scale, bulb));
    if (i != seen) continue;
    lights_.push_back(centred("way_light", layout_.scale, bulb));
    lights_.back()->name("way light");
    lights_.back()->alpha(0);
  }
}

void RingStage::shine(double bulbs) {
  constexpr double DIMMED = 0.65;  // most of a bulb's light, so that the run is seen from afar
  shining_ = bulbs;
  for (std::size_t i = 0; i < lights_.size(); ++i) {
    const double dimmed = running_ > 0 ? DIMMED * (1 - chasingLight(i, running_)) : 0;
    lights_[i]->alpha(std::clamp(bulbs - double(i), 0.0, 1.0) * (1 - dimmed));
  }
}

void RingStage::pointLampsAt(int place) { beams_->find(*clock_, at(place)); }

void RingStage::runs(bool v) { runs_ = v; }

void RingStage::onFrame(double seconds) {
  constexpr int STEPS = 30;  // a second
  const bool moves = runs_ && awake();
  if (!moves && running_ == 0) return;
  running_ = moves ? running_ + seconds : 0;
  if (!moves || stirs(STEPS)) shine(shining_);
}

void RingStage::won(int places) {
  const double bulbs = reach_[std::size_t(places)];
  if (lighting_) lighting_->cancel();
  lighting_ = clock_->tween(this, std::abs(bulbs - shining_) / BULBS_A_SECOND);
  lighting_->value([this] { return shining_; }, [this](double v) { shine(v); }, bulbs);
}

void RingStage::dark() {
  if (lighting_) lighting_->cancel();
  runs_ = false;
  beams_->search();
  shine(0);
}

}  // namespace quorbel
