#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// A heap of full packs of credits on the shop's floor. It fills the room below a short list of products. Its
// origin is the middle of its lower edge.
class Treasures : public Sprite {
 public:
  void tall(double height);  // makes the largest pack this high
  Rectangle ownBounds() const override { return {-WIDTH / 2, -FOOT, WIDTH, FOOT}; }  // only the lowest part

 protected:
  void build() override;

 private:
  static constexpr double WIDTH = 420, FOOT = 64;
};

}  // namespace quorbel
