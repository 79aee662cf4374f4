#pragma once

#include <cmath>

#include "core/Dimension.h"
#include "ui/popups/LightRail.h"

namespace quorbel {

// Makes the post with bulbs at the left edge of a screen that slides in over another one.
inline std::shared_ptr<LightRail> lightPost() {
  const auto post = make<LightRail>(Dimension::stageHeight(), Dimension::relativeScale());
  post->rotation(M_PI / 2);
  post->shine(0);
  post->touchable(false);
  return post;
}

}  // namespace quorbel
