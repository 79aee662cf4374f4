#pragma once

#include "stage/DisplayObject.h"

namespace quorbel {

// Where an animation found its target, so that the target can grow and shrink about the centre it had.
struct TargetBox {
  double x, y, scaleX, scaleY, width, height;
  Point middle;

  explicit TargetBox(const DisplayObject& target);
  void centre(DisplayObject& target) const;
  // As above for a target of the size it had, drawn at `scale`: what moves inside it doesn't count.
  void centreScaled(DisplayObject& target, double scale) const;
  void restore(DisplayObject& target) const;
};

}  // namespace quorbel
