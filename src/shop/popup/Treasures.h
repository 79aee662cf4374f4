#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// A heap of full packs of credits on the shop's floor, where a tab has only a few rows. They stand on the
// origin, which is in their middle.
class Treasures : public Sprite {
 public:
  void tall(double height);                                                          // of the largest
  Rectangle ownBounds() const override { return {-WIDTH / 2, -FOOT, WIDTH, FOOT}; }  // what is on the floor

 protected:
  void build() override;

 private:
  static constexpr double WIDTH = 420, FOOT = 64;
};

}  // namespace quorbel
