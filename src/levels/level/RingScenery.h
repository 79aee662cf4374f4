#pragma once

#include "levels/level/LevelLayout.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"

namespace quorbel {

// What stands around the ring of an opened level, whose middle is the origin: curtains above, below the
// carpet that leads up to it and a camera. Nobody sees it until it is set.
class RingScenery : public Sprite {
 public:
  explicit RingScenery(const LevelLayout& layout) : layout_(layout) {}
  void set(AnimationClock& clock, bool there, double seconds);  // 0: at once

 protected:
  void build() override;

 private:
  void hangCurtains();
  void unrollCarpet();
  void addCamera();

  const LevelLayout& layout_;
};

}  // namespace quorbel
