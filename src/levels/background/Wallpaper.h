#pragma once

#include "levels/background/BackgroundPattern.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// Shows a part of a BackgroundPattern: the ground, the motif over it, and the light that falls on both.
class Wallpaper : public DisplayObject {
 public:
  explicit Wallpaper(const Rectangle& part);  // the part of the stage that it covers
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
