/*
 * Draws a stage whose height can change after it has been built. tall() refits the ground, the
 * rays' opening and the beams there are, and addBeam() uses the same formula for later ones. The
 * ground has no picture until light() sets it and applies the height again.
 */
#include "ui/CurtainStage.h"

namespace quorbel {

namespace {
constexpr Rectangle WALL{20, 100, 526, 4};  // what is stretched of the picture
constexpr double LAMPS = 24;                // from above
constexpr double RAIL = 12, LOWER_RAIL = 16;
constexpr std::uint32_t WARM = 0xFFF0DC;
}  // namespace

void CurtainStage::build() { addChild(ground_); }

void CurtainStage::light() {
  ground_->texture({textureNamed(PICTURE), WALL});
  tall(height_);
}

void CurtainStage::tall(double height) {
  height_ = height;
  ground_->width(WIDTH);
  ground_->height(height);
  // At a height of 226 the opening is 542 wide and 198 high.
  opening_->clipRect(Rectangle{RAIL, RAIL, WIDTH - 2 * RAIL, height - RAIL - LOWER_RAIL});
  for (const auto& beam : beams_) beam->box(beam->width(), height - FLOOR - LAMPS);
}

void CurtainStage::addRays(double size) {
  rays_ = make<Sunburst>(size);
  opening_->addChild(rays_);
  // Beams added after this call lie over the rays.
  addChild(opening_);
}

void CurtainStage::addBeam(double middle, double width) {
  auto beam = picture("studio_beam");
  beam->box(width, height_ - FLOOR - LAMPS);
  beam->color(WARM);
  beam->place(middle - width / 2, LAMPS);
  beams_.push_back(beam);
  addChild(beam);
}

}  // namespace quorbel
