#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The soft pattern of question marks and stars on every sheet, behind what is written on it. It leaves the
// sheet's rim free, and the lip at its lower edge.
class Paper : public Sprite {
 public:
  Paper(Point sheet, double rim, double lip) : width_(sheet.x - 2 * rim), height_(sheet.y - 2 * rim - lip) {
    place(rim, rim);
  }
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  double width_, height_;
};

}  // namespace quorbel
