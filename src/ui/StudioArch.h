#pragma once

#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// The arch of bulbs and the podium in the studio's picture, cut out of it and drawn in gold: in the violet
// hall their own violet would be lost. They are as large as there.
class StudioArch : public DisplayObject {
 public:
  static constexpr double MIDDLE = 512, CENTRE = 240, RADIUS = 190;  // the picture's place for it

  explicit StudioArch(TexturePtr studio) : studio_(std::move(studio)) { touchable(false); }
  Rectangle ownBounds() const override;
  void render(Painter& painter) override;

 private:
  TexturePtr studio_;
};

}  // namespace quorbel
