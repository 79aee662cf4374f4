#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// Light or shadow around something that can be touched, its middle at its place. It has no bounds: neither a
// touch nor what the guide points at means it.
class Aura : public Image {
 public:
  explicit Aura(const std::string& name) : Image(textureNamed(name)) {
    pivotX(Image::ownBounds().width / 2);
    pivotY(Image::ownBounds().height / 2);
  }
  Rectangle ownBounds() const override { return {}; }
};

}  // namespace quorbel
