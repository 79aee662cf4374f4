#pragma once

#include "levels/level/LevelLayout.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Carpet.h"

namespace quorbel {

// The carpet that leads up to the round stage, whose middle is the origin. It always reaches from behind that
// down to the floor, so it is only there while the stage is large.
class RingCarpet : public Sprite {
 public:
  explicit RingCarpet(const LevelLayout& layout) : layout_(layout) {}
  void set(AnimationClock& clock, bool there, double seconds);  // 0: at once

 protected:
  void build() override;

 private:
  void follow(double stage);  // its scale

  const LevelLayout& layout_;
  std::shared_ptr<Carpet> carpet_;
  double stage_ = 0;
};

}  // namespace quorbel
