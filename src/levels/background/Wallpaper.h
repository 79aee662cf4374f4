#pragma once

#include "levels/background/BackgroundPattern.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// A part of a pattern: the ground and, over it, the motif in its own colours.
class Wallpaper : public DisplayObject {
 public:
  explicit Wallpaper(const Rectangle& part);  // of the stage
  void show(const BackgroundPattern& pattern, TexturePtr motif);
  void clear() { motif_ = nullptr; }

  Rectangle ownBounds() const override { return {0, 0, part_.width, part_.height}; }
  void render(Painter& painter) override;

 private:
  const Rectangle part_;
  TexturePtr motif_;
  BackgroundPattern::Colors top_{}, bottom_{};
};

}  // namespace quorbel
