#include "app/title/TitlePrize.h"

#include <algorithm>

#include "core/Dimension.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {

constexpr double HEIGHT = 250, GAP = 8, SMALLEST = 0.6, LARGEST = 1.1;

// From the back to the front, around the middle of all.
constexpr struct {
  const char* picture;
  double x, y, scale, turn;
} PARTS[] = {{"card", -232, 42, 1.1, -0.5},
             {"card", 232, 42, 1.1, 0.26},
             {"card", -142, 12, 1.5, -0.3},
             {"card", 142, 12, 1.5, 0.08},
             {"token_full", 0, 0, 1, 0}};

}  // namespace

void TitlePrize::build() {
  touchable(false);
  alpha(0);
  for (const auto& [name, x, y, size, turn] : PARTS) {
    const auto part = picture(name, size);
    part->centrePivot();
    part->place(x, y);
    part->rotation(turn);
    addChild(part);
  }
}

void TitlePrize::layout(double top, double bottom) {
  const double unit = Dimension::relativeScale(), room = (bottom - top - 2 * GAP * unit) / HEIGHT;
  fits_ = room >= SMALLEST * unit;
  scale(std::clamp(room, SMALLEST * unit, LARGEST * unit));
  place(Dimension::stageWidth() / 2.0, (top + bottom) / 2);
}

}  // namespace quorbel
