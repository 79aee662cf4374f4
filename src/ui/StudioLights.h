#pragma once

#include <array>
#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The lights that live in the studio: a glow that climbs the bulbs of the arch on both sides at once, and a
// beam that drifts. At its first moment nothing shines yet, so it can begin over the still picture.
class StudioLights : public Sprite {
 public:
  explicit StudioLights(double scale) : scale_(scale) {}  // of the studio's picture
  // As they are so long after the first moment; in a flash of up to 1 all bulbs shine at once.
  void shine(double seconds, double flash = 0);

 protected:
  void build() override;

 private:
  double scale_;
  ImagePtr beam_;
  std::array<ImagePtr, 2> flashes_;  // beams that cross while there is something to celebrate
  std::vector<ImagePtr> bulbs_;      // two for each step from the top, where there is one
};

}  // namespace quorbel
