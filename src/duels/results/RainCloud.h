#pragma once

#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A small cloud that drifts in above a player who has lost, and rains on him until the screen has gone.
class RainCloud : public Sprite {
 public:
  void gather(const Rectangle& over);  // `over`: what it rains on, in the parent
  Rectangle ownBounds() const override { return {}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void show();

  double time_ = 0;  // seconds since it came
  ImagePtr cloud_;
  std::vector<ImagePtr> drops_;
};

}  // namespace quorbel
