#include "ui/Audience.h"

#include <cmath>

#include "core/Dimension.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 640, HEIGHT = 84;  // of the pictures
constexpr double JUMP = 14, HIDDEN = 0.17;  // of their height: what lies below the screen until they jump
constexpr double JUMPS_A_SECOND = 2.5;
}  // namespace

double Audience::tall() { return HEIGHT * (1 - HIDDEN) * Dimension::stageWidth() / WIDTH; }

void Audience::build() {
  touchable(false);
  scale(Dimension::stageWidth() / WIDTH);
  rows_ = {picture("audience_back"), picture("audience_front")};
  for (const auto& row : rows_) addChild(row);
  jump(0, 0);
}

void Audience::jump(double seconds, double strength) {
  for (std::size_t i = 0; i < rows_.size(); ++i) {
    const double way = M_PI * (seconds * JUMPS_A_SECOND + double(i) / 2);
    rows_[i]->y(-HEIGHT * (1 - HIDDEN) - JUMP * strength * std::abs(std::sin(way)));
  }
}

}  // namespace quorbel
