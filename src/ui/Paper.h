#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The soft pattern of question marks and stars on every sheet: between the sheet and what is written on it.
class Paper : public Sprite {
 public:
  Paper(double width, double height) : width_(width), height_(height) {}
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;

 private:
  double width_, height_;
};

}  // namespace quorbel
