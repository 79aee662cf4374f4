/*
 * Stacks two copies of the same words: depth_ below with a dark glow, face_ above with a white
 * shadow and a violet outline. text() sets these effects anew, as their widths follow the size the
 * letters end up with.
 */
#include "ui/Lettering.h"

#include <algorithm>

#include "core/Constants.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
// In parts of the letters' size.
constexpr double HEIGHT = 1.4, OUTLINE = 0.085, HALO = 0.14, DEPTH = 0.15, LOWER = 0.07, CLOSER = 0.15;
constexpr double HARD = 16;  // no soft edges
constexpr std::uint32_t VIOLET = 0x8A14DB, DARK = 0x3B0A6E;
}  // namespace

void Lettering::build() {
  touchable(false);
  const TextStyle style{styles::TITLE.font, size_, Constants::COLOR_WHITE};
  // Letters of 40 get a box at least 56 high, even with a height_ of 0.
  const double height = std::max(height_, HEIGHT * size_);
  depth_ = words("", style, width_, height);
  face_ = words("", style, width_, height);
  for (const auto& letters : {depth_, face_}) letters->leading(-CLOSER * size_);
  addChildren(depth_, face_);
}

void Lettering::text(const std::string& v) {
  depth_->text(v);
  face_->text(v);
  // Letters shrunk from 60 to 40 get an outline of 3.4 instead of 5.1.
  const double size = face_->usedSize();
  depth_->glow({DARK, 1, DEPTH * size, HARD, 0, LOWER * size});
  face_->shadow({Constants::COLOR_WHITE, 1, HALO * size, HARD});
  face_->glow({VIOLET, 1, OUTLINE * size, HARD});
}

}  // namespace quorbel
