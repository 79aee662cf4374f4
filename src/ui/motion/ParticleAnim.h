#pragma once

#include "stage/ParticleBurst.h"
#include "stage/Sprite.h"

namespace quorbel {

// The stars that rain from a line as wide as the stage when the player wins. They are gone before they reach
// the words in its lower half. It leaves its parent when the last star has gone; add it again before the next
// start().
class ParticleAnim : public Sprite {
 public:
  void start(double duration);  // how many seconds new stars come
  void stop(bool clearParticles = false);
  void dispose() override;

 protected:
  void build() override;

 private:
  void onComplete() { stop(true); }

  std::shared_ptr<ParticleBurst> stars_;
};

}  // namespace quorbel
