#pragma once

#include "stage/AnimationClock.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The lock before a closed level, its middle at the origin.
class Padlock : public Sprite {
 public:
  void shut(bool v);
  void open(AnimationClock& clock);    // its bow springs up, then it falls
  void rattle(AnimationClock& clock);  // it holds

 protected:
  void build() override;

 private:
  ImagePtr bow_, body_;
};

}  // namespace quorbel
