#include "ui/layout/Layout.h"

#include "core/Dimension.h"

namespace quorbel {

bool Layout::questionGame640x960() {
  return Dimension::stageWidth() == 640 && Dimension::stageHeight() == 960;
}

bool Layout::winQuestion480x800() {
  const int width = Dimension::stageWidth(), height = Dimension::stageHeight();
  return (width <= 540 && height <= 960) ||
         width * Dimension::IPHONE5_HEIGHT > height * Dimension::IPHONE5_WIDTH;
}

}  // namespace quorbel
