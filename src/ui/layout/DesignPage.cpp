#include "ui/layout/DesignPage.h"

#include <algorithm>

#include "core/Dimension.h"

namespace quorbel {

void DesignPage::build() {
  const double size = Dimension::relativeScale();
  scale(size);
  x((Dimension::stageWidth() - WIDTH * size) / 2);
  pageHeight_ = Dimension::stageHeight() / size;
}

double DesignPage::roomy() const {
  constexpr double LARGEST = 1.14;  // wider ones would touch the sides
  return std::min(pageHeight_ / LOWEST, LARGEST);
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
