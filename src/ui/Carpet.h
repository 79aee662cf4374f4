#pragma once

#include "ui/Pictures.h"

namespace quorbel {

// The red carpet that leads up to a stage. It unrolls from the stage towards the player.
class Carpet : public Image {
 public:
  explicit Carpet(double size) : Image(textureNamed("title_carpet")) {
    touchable(false);
    scale(size);
  }

  void unroll(double length) {  // 1: all of it
    if (!texture()) return;
    window({0, 0, 1, length});
    box(texture()->width(), texture()->height() * length);
  }
};

}  // namespace quorbel
