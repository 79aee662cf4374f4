#pragma once

#include "core/BasicConstants.h"
#include "stage/TextField.h"

namespace quorbel {

// Hides the light at the corner of a panel when a long text runs into it.
inline void makeWay(DisplayObject& hotspot, const TextField& text) {
  Rectangle words = text.textBounds();
  const double air = text.usedSize() * 0.25;  // above the letters
  words.x += text.x();
  words.y += text.y() + air;
  words.height -= air;
  const bool touched =
      !words.intersected({hotspot.x(), hotspot.y(), hotspot.width(), hotspot.height()}).empty();
  hotspot.alpha(touched && !text.text().empty() ? 0 : BasicConstants::HOTSPOT_ALPHA);
}

}  // namespace quorbel
