#pragma once

#include "levels/background/BackgroundPattern.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// A part of a pattern: the ground, over it the motif in its own colours, and the light that falls on both.
class Wallpaper : public DisplayObject {
 public:
  explicit Wallpaper(const Rectangle& part);  // of the stage
  void show(const BackgroundPattern& pattern, TexturePtr motif);
  void clear() { motif_ = nullptr; }

  Rectangle ownBounds() const override { return {0, 0, part_.width, part_.height}; }
  void render(Painter& painter) override;

 private:
  void light(Painter& painter) const;

  const Rectangle part_;
  const TexturePtr darkness_, spotlight_;
  TexturePtr motif_;
  std::uint32_t shade_ = 0;
  BackgroundPattern::Colors top_{}, bottom_{};
};

}  // namespace quorbel
