#pragma once

#include "levels/level/LevelLayout.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Carpet.h"

namespace quorbel {

// The carpet that leads up to the round stage of an opened level. The middle of that stage is the origin. It
// reaches from behind the stage down to the floor, and is hidden while the stage is small.
class RingCarpet : public Sprite {
 public:
  explicit RingCarpet(const LevelLayout& layout) : layout_(layout) {}
  void set(AnimationClock& clock, bool there, double seconds);  // 0 seconds: at once

 protected:
  void build() override;

 private:
  void follow(double stage);  // the scale of the round stage

  const LevelLayout& layout_;
  std::shared_ptr<Carpet> carpet_;
  double stage_ = 0;
};

}  // namespace quorbel
