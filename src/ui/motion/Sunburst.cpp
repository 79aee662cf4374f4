#include "ui/motion/Sunburst.h"

#include <algorithm>

#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double SECONDS = 4, OPENING = 0.12;  // of the way
constexpr double TURNS[] = {-1.1, 0.7};        // radians
constexpr double SMALLER = 0.8;
}  // namespace

void Sunburst::build() {
  touchable(false);
  for (auto& wheel : wheels_) {
    wheel = picture("limelight");
    wheel->centrePivot();
    wheel->place(0, 0);
    addChild(wheel);
  }
  turn(0);
}

void Sunburst::shine() {
  if (turning_) turning_->cancel();
  turning_ = Stage::current()->clock()->tween(this, SECONDS, "easeOut");
  turning_->value(0, 1, [this](double way) { turn(way); });
}

void Sunburst::turn(double way) {
  const double open = std::min(way / OPENING, 1.0);
  // At rest one is enough: whatever moves behind it has it drawn again.
  const double strength[] = {0.75, 0.5 * (1 - way)};
  for (int i = 0; i < 2; ++i) {
    wheels_[i]->alpha(open * strength[i]);
    wheels_[i]->rotation(TURNS[i] * (1 - way));
    wheels_[i]->scale((0.5 + open / 2) * (i == 0 ? 1 : SMALLER) * size_ / wheels_[i]->ownBounds().width);
  }
}

}  // namespace quorbel
