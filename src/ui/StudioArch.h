#pragma once

#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// The arch of bulbs and the podium, cut out of the studio's picture and drawn in gold. They lie over the
// violet studio, in which their own violet would be lost. Their places are those in the picture.
class StudioArch : public DisplayObject {
 public:
  static constexpr double MIDDLE = 512, CENTRE = 240, RADIUS = 190;  // the round part of the arch

  explicit StudioArch(TexturePtr studio) : studio_(std::move(studio)) { touchable(false); }
  Rectangle ownBounds() const override;
  void render(Painter& painter) override;

 private:
  TexturePtr studio_;
};

}  // namespace quorbel
