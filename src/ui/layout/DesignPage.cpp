#include "ui/layout/DesignPage.h"

#include "core/Dimension.h"

namespace quorbel {

void DesignPage::build() {
  const double size = Dimension::relativeScale();
  scale(size);
  x((Dimension::stageWidth() - WIDTH * size) / 2);
  pageHeight_ = Dimension::stageHeight() / size;
}

void DesignPage::centre(DisplayObject& part, double top) const {
  part.place((WIDTH - part.width()) / 2, top);
}

}  // namespace quorbel
