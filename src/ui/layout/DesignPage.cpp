#include "ui/layout/DesignPage.h"

#include "core/Dimension.h"

namespace quorbel {

void DesignPage::build() {
  const double size = Dimension::relativeScale();
  scale(size);
  x((Dimension::stageWidth() - WIDTH * size) / 2);
  pageHeight_ = Dimension::stageHeight() / size;
}

std::shared_ptr<Column> DesignPage::column(double top, double bottom) {
  auto made = make<Column>(WIDTH, pageHeight_ - top - bottom);
  made->y(top);
  addChild(made);
  return made;
}

void DesignPage::centre(DisplayObject& part, double top) const {
  part.place((WIDTH - part.width()) / 2, top);
}

}  // namespace quorbel
