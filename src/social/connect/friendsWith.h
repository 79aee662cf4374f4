#pragma once

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The two friends who stand for the social network, and a small sign that tells what it is about this time:
// its middle is at so many parts of their width and height.
inline SpritePtr friendsWith(const ImagePtr& sign, Point at, double size = 0.9) {
  auto made = make<Sprite>();
  const auto both = picture("icon_fb_large", size);
  sign->centrePivot();
  sign->place(at.x * both->width(), at.y * both->height());
  made->addChildren(both, sign);
  return made;
}

}  // namespace quorbel
