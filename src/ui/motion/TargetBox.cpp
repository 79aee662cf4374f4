#include "ui/motion/TargetBox.h"

namespace quorbel {

TargetBox::TargetBox(const DisplayObject& target)
    : x(target.x()),
      y(target.y()),
      scaleX(target.scaleX()),
      scaleY(target.scaleY()),
      width(target.width()),
      height(target.height()),
      middle(target.middle()) {}

void TargetBox::centre(DisplayObject& target) const {
  const Point now = target.middle();
  target.place(target.x() + middle.x - now.x, target.y() + middle.y - now.y);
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
