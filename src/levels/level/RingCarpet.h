#pragma once

#include "levels/level/LevelLayout.h"
#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Carpet.h"

namespace quorbel {

// The carpet that leads up to the round stage, whose middle is the origin. It grows and shrinks with that, so
// that its upper end stays hidden.
class RingCarpet : public Sprite {
 public:
  explicit RingCarpet(const LevelLayout& layout) : layout_(layout) {}
  void set(AnimationClock& clock, bool there, double seconds);  // 0: at once

 protected:
  void build() override;

 private:
  void unroll(double length);

  const LevelLayout& layout_;
  std::shared_ptr<Carpet> carpet_;
  double length_ = 0;
};

}  // namespace quorbel
