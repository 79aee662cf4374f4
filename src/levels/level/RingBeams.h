#pragma once

#include <array>

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// Two beams of light from the upper corners of an opened level, whose middle is the origin. They swing over
// the stage and stop at the champion or the question to play next.
class RingBeams : public Sprite {
 public:
  void search();                               // puts them out and turns them away from each other
  void find(AnimationClock& clock, Point at);  // lights them and swings them to this point
  void shine(AnimationClock& clock, bool on);

 protected:
  void build() override;

 private:
  void aim(std::size_t beam, Point at);

  std::array<ImagePtr, 2> beams_;
  std::array<Point, 2> aims_;
};

}  // namespace quorbel
