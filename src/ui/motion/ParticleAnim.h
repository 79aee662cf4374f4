#pragma once

#include "stage/ParticleBurst.h"
#include "stage/Sprite.h"

namespace quorbel {

// Stars that rain from a line as wide as the stage, for a win, and are gone before they reach the words in
// its lower half. It leaves its parent when the last one has gone; add it again before the next start().
class ParticleAnim : public Sprite {
 public:
  void start(double duration);  // seconds of new stars
  void stop(bool clearParticles = false);
  void dispose() override;

 protected:
  void build() override;

 private:
  void onComplete() { stop(true); }

  std::shared_ptr<ParticleBurst> stars_;
};

}  // namespace quorbel
