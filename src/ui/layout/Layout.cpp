#include "ui/layout/Layout.h"

#include "core/Dimension.h"

namespace quorbel {

bool Layout::questionGame640x960() {
  return Dimension::stageWidth() == 640 && Dimension::stageHeight() == 960;
}

bool Layout::winQuestion480x800() {
  return (Dimension::stageWidth() <= 540 && Dimension::stageHeight() <= 960) || isWide();
}

bool Layout::isWide() {
  return Dimension::stageWidth() * Dimension::IPHONE5_HEIGHT >
         Dimension::stageHeight() * Dimension::IPHONE5_WIDTH;
}

}  // namespace quorbel
