#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// Light or shadow around something that can be touched; its place is its middle. It has no bounds, so that it
// neither takes touches nor makes what the guide points at larger.
class Aura : public Image {
 public:
  explicit Aura(const std::string& name) : Image(textureNamed(name)) {
    pivotX(Image::ownBounds().width / 2);
    pivotY(Image::ownBounds().height / 2);
  }
  Rectangle ownBounds() const override { return {}; }
};

}  // namespace quorbel
