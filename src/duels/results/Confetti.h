#pragma once

#include <vector>

#include "stage/AnimationClock.h"
#include "stage/ParticleBurst.h"
#include "stage/Sprite.h"

namespace quorbel {

// Coloured papers that the audience throws up on both sides of the stage, so that the buttons in the middle
// stay free. Its origin is the left end of the audience.
class Confetti : public Sprite {
 public:
  Confetti(AnimationClock& clock, double width, double height)
      : clock_(clock), width_(width), height_(height) {}
  void start();
  void stop();

 protected:
  void build() override;

 private:
  AnimationClock& clock_;
  const double width_, height_;  // of the stage
  std::vector<std::shared_ptr<ParticleBurst>> bursts_;
};

}  // namespace quorbel
