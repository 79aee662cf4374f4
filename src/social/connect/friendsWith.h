#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Returns the picture of two friends that stands for the social network, with a small sign on it. `at` is the
// middle of the sign, in parts of the picture's width and height.
inline SpritePtr friendsWith(const ImagePtr& sign, Point at, double size = 0.9) {
  auto made = make<Sprite>();
  const auto both = picture("icon_fb_large", size);
  sign->centrePivot();
  sign->place(at.x * both->width(), at.y * both->height());
  made->addChildren(both, sign);
  return made;
}

}  // namespace quorbel
