#pragma once

#include <array>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The beams of two lamps in the upper corners of an opened level, whose middle is the origin. They search the
// stage and stop at whoever is next.
class RingBeams : public Sprite {
 public:
  void search();  // they begin anew, dark and far from each other
  void find(AnimationClock& clock, Point at);
  void shine(AnimationClock& clock, bool on);

 protected:
  void build() override;

 private:
  void aim(std::size_t beam, Point at);

  std::array<ImagePtr, 2> beams_;
  std::array<Point, 2> aims_;
};

}  // namespace quorbel
