#pragma once

#include <array>
#include <vector>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The moving lights of the studio: a glow that climbs the bulbs on both sides of the arch, and a beam that
// swings. In the first moment nothing shines yet, so that they can begin over the still picture.
class StudioLights : public Sprite {
 public:
  explicit StudioLights(double scale) : scale_(scale) {}  // the scale of the studio's picture
  // Shows the lights as they are `seconds` after they were switched on. The nearer `flash` is to 1, the
  // brighter all bulbs shine at once.
  void shine(double seconds, double flash = 0);

 protected:
  void build() override;

 private:
  double scale_;
  ImagePtr beam_;
  std::array<ImagePtr, 2> flashes_;  // beams that cross during a flash
  std::vector<ImagePtr> bulbs_;      // one at the top of the arch, then two for each step down
};

}  // namespace quorbel
