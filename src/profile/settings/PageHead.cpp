#include "profile/settings/PageHead.h"

#include <cmath>

#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double FOLD = 96, TOP = 14, LETTERS = 58;
constexpr double SEAM = 1;  // they overlap so much
}  // namespace

void PageHead::build() {
  const int folds = int(std::round(width_ / FOLD));
  const double width = width_ / folds;
  for (int i = 0; i <= folds; ++i) {  // one beyond the page, for when the panel springs too far
    auto fold = picture("panel_swag");
    fold->width(width + SEAM);
    fold->x(i * width);
    addChild(fold);
  }
  auto title = words(title_, styles::BUTTON.white().sized(40), width_ - 40, LETTERS);
  title->place(20, TOP);
  addChild(title);
}

}  // namespace quorbel
