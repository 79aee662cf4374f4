#include "profile/settings/PageHead.h"

#include <cmath>

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double FOLD = 96, TOP = 14, LETTERS = 58;
constexpr double SEAM = 1;  // they overlap so much
}  // namespace

// The outer tassels hang in front of the board's frame, whole. One fold more at each side goes on behind the
// column, and beyond the page for when the panel springs too far.
void PageHead::build() {
  const double hung = width_ - 2 * VELVET;
  const int folds = int(std::round(hung / FOLD));
  const double width = hung / folds;
  for (int i = -1; i <= folds; ++i) {
    auto fold = picture("panel_swag");
    fold->width(width + SEAM);
    fold->x(VELVET + i * width);
    addChild(fold);
  }
  auto title = words(title_, styles::BUTTON.white().sized(40), width_ - 40, LETTERS);
  title->place(20, TOP);
  addChild(title);
}

}  // namespace quorbel
