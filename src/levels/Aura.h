#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// A light or a shadow around a button; its origin is its middle. It reports empty bounds, so that it takes no
// touches and the guide still points at the button alone.
class Aura : public Image {
 public:
  explicit Aura(const std::string& name) : Image(textureNamed(name)) {
    pivotX(Image::ownBounds().width / 2);
    pivotY(Image::ownBounds().height / 2);
  }
  Rectangle ownBounds() const override { return {}; }
};

}  // namespace quorbel
