#include "duels/results/RainCloud.h"

#include <algorithm>
#include <cmath>

#include "stage/Easing.h"

namespace quorbel {

namespace {

constexpr int DROPS = 9, STEPS = 30;
constexpr double WIDTH = 250, LOW = 118;   // of the cloud; its lower edge
constexpr double PART = 0.82, SINKS = 52;  // of the width below it; how far it hides who stands there
constexpr double COMES = 0.7, FROM = -640, BOBS = 5;  // seconds; points
constexpr double FACE = 72, BESIDE = 24;              // half of it, and where the drops fall; points
constexpr double FALLS = 0.85, SPLASH = 0.8;          // seconds; of the way
constexpr double DEEP = 225, ABOVE_CROSS = 140;       // on the left; the mark of failure hangs on the right

double part(double value) { return value - std::floor(value); }

}  // namespace

void RainCloud::build() {
  touchable(false);
  for (int i = 0; i < DROPS; ++i) {
    drops_.push_back(picture("rain_drop"));
    drops_.back()->pivotX(drops_.back()->width() / 2);
    drops_.back()->pivotY(drops_.back()->height());
    addChild(drops_.back());
  }
  cloud_ = picture("rain_cloud");
  addChild(cloud_);
  addFrameListener({this, &RainCloud::onFrame});
}

void RainCloud::gather(const Rectangle& over) {
  scale(PART * over.width / WIDTH);
  place(over.centre().x, over.y + SINKS * scale());
  time_ = 0;
  show();
}

void RainCloud::onFrame(double seconds) {
  if (!awake()) return;
  time_ += seconds;
  if (time_ < COMES || stirs(STEPS)) show();
}

// Each drop has its column, on either side of the face, and its turn. Where it lands it is flattened.
void RainCloud::show() {
  const double way = easing("easeOutBack")(std::min(time_ / COMES, 1.0));
  cloud_->place(FROM * (1 - way) - WIDTH / 2, BOBS * std::sin(2 * time_) - LOW);
  for (int i = 0; i < DROPS; ++i) {
    const auto& drop = drops_[std::size_t(i)];
    const double since = (time_ - COMES) / FALLS - part(i * 0.618);
    drop->visible(since > 0);
    const double fallen = part(since), flat = std::max(0.0, (fallen - SPLASH) / (1 - SPLASH));
    drop->place((i % 2 ? 1 : -1) * (FACE + BESIDE * part(i * 0.37)),
                (i % 2 ? ABOVE_CROSS : DEEP) * (0.7 + 0.3 * part(i * 0.37)) * std::min(fallen / SPLASH, 1.0));
    drop->scaleX(1 + 1.2 * flat);
    drop->scaleY(1 - 0.75 * flat);
    drop->alpha(1 - flat * flat);
  }
}

}  // namespace quorbel
