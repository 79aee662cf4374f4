#pragma once

#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// A slanted streak of light with soft edges and a thin one behind it, as on glass. The light falls only on
// the shape of a picture that fills the area.
class Gleam : public DisplayObject {
 public:
  Gleam(TexturePtr shape, const Rectangle& area);
  void area(const Rectangle& v);
  void at(double across) { across_ = across; }  // 0: before the left edge, 1: past the right one

  Rectangle ownBounds() const override;  // empty while no light falls
  void render(Painter& painter) override;

 private:
  double bandX() const;  // the middle of the streak
  void streak(Painter& painter, double middle, double reach, double alpha) const;

  TexturePtr shape_;
  double width_ = 0, height_ = 0, across_ = 0;
};

}  // namespace quorbel
