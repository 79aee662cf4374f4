#include "ui/Paper.h"

#include <algorithm>
#include <cmath>

#include "ui/Pictures.h"

namespace quorbel {

void Paper::build() {
  constexpr double LARGER = 1.6;  // than its picture
  touchable(false);
  const auto pattern = textureNamed("paper_pattern");
  if (!pattern) return;
  // As many as fit, a little smaller or larger, so that none is cut.
  const double columns = std::max(1.0, std::round(width_ / (LARGER * pattern->width()))),
               across = width_ / columns;
  const double down = across * pattern->height() / pattern->width();
  const double rows = std::max(1.0, std::round(height_ / down));
  for (int i = 0; i < int(rows * columns); ++i) {
    auto piece = make<Image>(pattern);
    piece->box(across, height_ / rows);
    piece->place(i % int(columns) * across, i / int(columns) * height_ / rows);
    addChild(piece);
  }
}

}  // namespace quorbel
