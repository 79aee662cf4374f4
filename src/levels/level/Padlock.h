#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The padlock in front of a closed level, its middle at the origin.
class Padlock : public Sprite {
 public:
  void shut(bool v);
  void open(AnimationClock& clock);    // its bow springs up, then it falls
  void rattle(AnimationClock& clock);  // it swings, but stays shut

 protected:
  void build() override;

 private:
  ImagePtr bow_, body_;
};

}  // namespace quorbel
