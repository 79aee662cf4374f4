#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// Where an animation found its target, so that the target can grow and shrink about the centre it had.
struct TargetBox {
  double x, y, scaleX, scaleY, width, height;
  Point middle;

  explicit TargetBox(const DisplayObject& target);
  void centre(DisplayObject& target) const;
  // Does the same by the size that the target had, drawn at `scale`: what moves inside the target doesn't
  // count.
  void centreScaled(DisplayObject& target, double scale) const;
  void restore(DisplayObject& target) const;
};

}  // namespace quorbel
