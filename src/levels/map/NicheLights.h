#pragma once

#include <array>
#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A light that runs now and then along the bulbs around a niche, from the top down both sides. Its origin is
// above the middle of the niche, at the top of the wall; its units are those of the wall's pictures.
class NicheLights : public Sprite {
 public:
  void around(int page);  // every second niche has an arch

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  std::array<std::vector<Point>, 2> bulbs_;  // on the right side from the top down: without an arch, with one
  std::vector<ImagePtr> lights_;             // the light and its trail, each on the right and on the left
  int page_ = -1;
  double time_ = 0;
};

}  // namespace quorbel
