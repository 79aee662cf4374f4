#include "levels/map/Pelmet.h"

#include "core/Dimension.h"
#include "levels/MapGeometry.h"
#include "ui/Pictures.h"

namespace quorbel {

namespace {
constexpr int FOLDS = 5;
constexpr double SHORTEST = 62, LOWER = 0.5;  // points of a page; part of the wall above the pictures
}  // namespace

void Pelmet::build() {
  touchable(false);
  const double width = double(Dimension::stageWidth()) / FOLDS,
               height = SHORTEST * Dimension::relativeScale() + LOWER * mapTop();
  for (int i = 0; i < FOLDS; ++i) {
    const auto fold = picture("pelmet");
    fold->box(width, height);
    fold->x(i * width);
    addChild(fold);
  }
}

}  // namespace quorbel
