#pragma once

#include "stage/AnimationClock.h"
#include "stage/Quad.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// The light in which the opponent appears before a duel: the stage is dark, then two beams swing onto his
// seat, and go out again. `foot` is where his seat stands, from the top of the stage.
class EntranceLights : public Sprite {
 public:
  explicit EntranceLights(double foot) : foot_(foot) {}
  void dim();
  void turnOn(AnimationClock& clock);

 protected:
  void build() override;

 private:
  void at(double way);  // 0: in the dark; 1: nothing to be seen any more

  double foot_;
  std::shared_ptr<Quad> night_;
  ImagePtr beams_[2];
};

}  // namespace quorbel
