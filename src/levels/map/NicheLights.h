#pragma once

#include <array>
#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Light that runs now and then along the bulbs around a niche, from its top down both sides. Its origin is
// the top of the wall above the niche's middle, its size that of the wall's pictures.
class NicheLights : public Sprite {
 public:
  void around(int page);  // every second niche has an arch

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  std::array<std::vector<Point>, 2> bulbs_;  // those on the right, from the top: of a hall, and of an arch
  std::vector<ImagePtr> lights_;             // for each place behind the first one, on the right and the left
  int page_ = -1;
  double time_ = 0;
};

}  // namespace quorbel
