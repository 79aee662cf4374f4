#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"

namespace quorbel {

// Curtains above the ring of an opened level and a camera below it. The middle of the ring is the origin.
// They are hidden until set() brings them.
class RingScenery : public Sprite {
 public:
  void set(AnimationClock& clock, bool there, double seconds);  // 0 seconds: at once

 protected:
  void build() override;

 private:
  void hangCurtains();
  void addCamera();
};

}  // namespace quorbel
