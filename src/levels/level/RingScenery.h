#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"

namespace quorbel {

// What stands around the ring of an opened level, whose middle is the origin: curtains above and a
// camera below. Nobody sees it until it is set.
class RingScenery : public Sprite {
 public:
  void set(AnimationClock& clock, bool there, double seconds);  // 0: at once

 protected:
  void build() override;

 private:
  void hangCurtains();
  void addCamera();
};

}  // namespace quorbel
