#include "ui/motion/TargetBox.h"

namespace quorbel {

TargetBox::TargetBox(const DisplayObject& target)
    : x(target.x()),
      y(target.y()),
      scaleX(target.scaleX()),
      scaleY(target.scaleY()),
      width(target.width()),
      height(target.height()) {}

void TargetBox::centre(DisplayObject& target) const {
  // A target with a pivot already grows about that point.
  target.x(x + (width - target.width()) / 2 + target.pivotX() * (target.scaleX() - scaleX));
  target.y(y + (height - target.height()) / 2 + target.pivotY() * (target.scaleY() - scaleY));
}

void TargetBox::centreScaled(DisplayObject& target, double scale) const {
  target.x(x + (width - width * target.scaleX() * scale) / 2);
  target.y(y + (height - height * target.scaleY() * scale) / 2);
}

void TargetBox::restore(DisplayObject& target) const {
  target.place(x, y);
  target.scaleX(scaleX);
  target.scaleY(scaleY);
}

}  // namespace quorbel
