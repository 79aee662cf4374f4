#include "core/Dimension.h"

#include <algorithm>
#include <cmath>

namespace quorbel {

Dimension::Metrics Dimension::metrics_;

void Dimension::init(int width, int height, int dpi) {
  Metrics m;
  m.screenWidth = width;
  m.screenHeight = height;
  m.realScale = double(height) / IPHONE5_HEIGHT;
  m.stageScale = std::clamp(std::floor(m.realScale + 0.5), 1.0, 2.0);
  m.relativeScale = std::min(m.realScale / m.stageScale, 1.0);
  m.relativeScale2 = m.relativeScale;
  if (m.relativeScale == 1 && m.realScale > 1)
    m.relativeScale2 = m.realScale > 2 ? m.realScale - 1 : m.realScale;
  m.stageWidth = int(width / m.stageScale);
  m.stageHeight = int(height / m.stageScale);
  m.isTablet = dpi > 0 && std::hypot(width, height) / dpi > 6.9;
  // Phones that are longer than 16:9 have the height for the design, but not its width.
  if (m.stageHeight * 9 > m.stageWidth * 16)
    m.relativeScale = std::min(m.relativeScale, double(m.stageWidth) / IPHONE5_WIDTH);
  metrics_ = m;
}

}  // namespace quorbel
