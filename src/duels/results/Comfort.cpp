#include "duels/results/Comfort.h"

#include <algorithm>
#include <cmath>

#include "stage/Easing.h"

namespace quorbel {

namespace {
constexpr int THOUGHTS = 4;
constexpr double SIZE = 1.2, HIDDEN = 290, RISES = 0.5, CALMS = 2.4;  // points; seconds
constexpr double EACH = 3.6, TOP = 235, HIGH = 215;  // seconds; points above the elbow, and on
constexpr double SWAYS = 20, HALF = 26;              // half of a small one's width, with air
}  // namespace

void Comfort::build() {
  touchable(false);
  for (int i = 0; i < THOUGHTS; ++i) {
    thoughts_.push_back(picture("small_heart"));
    thoughts_.back()->centrePivot();
    addChild(thoughts_.back());
  }
  heart_ = picture("fan_heart");
  heart_->pivotX(heart_->width() / 2);
  heart_->pivotY(heart_->height());
  heart_->scale(SIZE);
  addChild(heart_);
}

void Comfort::roomAbove(double width) {
  aside_ = (width / 2 - x()) / scale();
  sways_ = std::clamp(width / 2 / scale() - HALF, 0.0, SWAYS);
}

void Comfort::show(double seconds, bool othersRise) {
  visible(seconds > 0);
  if (!visible()) return;
  heart_->y(HIDDEN * (1 - easing("easeOutBack")(std::min(seconds / RISES, 1.0))));
  const double left = std::max(0.0, 1 - seconds / CALMS);
  heart_->rotation(0.12 * left * std::sin(6 * seconds) + 0.05 * (1 - left) * std::sin(1.8 * seconds));
  constexpr double ASIDE = 3;  // they have gone there in this part of their way
  for (int i = 0; i < THOUGHTS; ++i) {
    const double since = (seconds - RISES) / EACH - double(i) / THOUGHTS, way = since - std::floor(since);
    const auto& thought = thoughts_[std::size_t(i)];
    thought->visible(othersRise && since > 0);
    thought->place(aside_ * std::min(ASIDE * way, 1.0) + sways_ * std::sin(2 * M_PI * way + i),
                   -TOP - HIGH * way);
    thought->scale(0.5 + 0.6 * std::min(3 * way, 1.0));
    thought->alpha(std::min(1.0, 2.5 * (1 - way)));
  }
}

}  // namespace quorbel
