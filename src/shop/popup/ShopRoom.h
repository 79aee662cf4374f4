#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The dark room that the shop shows in its frame instead of a sheet: what is sold shines in it. A lamp hangs
// behind the awning.
class ShopRoom : public Sprite {
 public:
  ShopRoom(double width, double height) : width_(width), height_(height) {}
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  double width_, height_;
};

}  // namespace quorbel
