/*
 * Builds the last niche once, at its place in the whole corridor, so that scrolling only has to
 * shift the sprite as a whole. CorridorPlan gives the places.
 */
#include "levels/map/CorridorEnd.h"

#include <algorithm>

#include "core/Dimension.h"
#include "core/TextureSettings.h"
#include "levels/MapGeometry.h"

namespace quorbel {

namespace {

constexpr double MIDDLE = 410;  // of the niche, in the wall's pictures

// On larger devices a factor of 1.2 becomes 1.44 while realScale() is below 2, and stays 1.2 above
// that.
double labelScale() {
  const double larger = Dimension::relativeScale2();
  if (Dimension::isSmallDevice()) return std::max(Dimension::relativeScale(), 0.85);
  if (larger > 1 && Dimension::realScale() < 2) return larger * larger;
  return Dimension::realScale() > 2 ? larger : 1;
}

}  // namespace

void CorridorEnd::build() {
  touchable(false);
  const char* name = TextureSettings::WALL_FIXES[CorridorPlan::curtain(page_)];
  curtain_ = picture(name);
  curtain_->scale(plan_.scale());
  curtain_->place(plan_.curtainX(page_), mapTop() + plan_.curtainY(page_));
  label_ = make<FinalMapLabel>();
  // At most half a page wide: a label of 400 on a page of 600 gets 0.75 or less.
  label_->scale(std::min(labelScale(), plan_.pageWidth() / label_->width() / 2));
  label_->place(plan_.centre(page_), mapTop() + MIDDLE * plan_.scale());
  addChildren(curtain_, label_);
}

void CorridorEnd::scroll(double at) { x(-at); }

}  // namespace quorbel
