#pragma once

#include <string>
#include <vector>

#include "stage/Animatable.h"
#include "stage/DisplayObject.h"
#include "stage/Texture.h"

namespace quorbel {

// What a burst of particles looks like. Each pair is a mean value, and how far chance may move it up or down.
struct Emitter {
  double perSecond = 40;
  double life[2] = {2.5, 0.5};      // seconds
  double width = 0;                 // length of the line on which the particles begin
  double angle[2] = {1.5708, 0.6};  // radians, 0 = right, clockwise
  double speed[2] = {150, 60}, gravity = 200;
  double startSize[2] = {32, 12}, endSize[2] = {16, 8};
  double spin[2] = {0, 3};
  std::uint32_t startColor = 0xFFFFFF, endColor = 0xFFFFFF;
  double endAlpha = 0;
};

// Particles that fly off, all with the same texture. To move them, add the burst to an AnimationClock. When
// the last particle has gone, the burst raises "complete" and the clock drops it.
class ParticleBurst : public DisplayObject, public Animatable {
 public:
  static constexpr const char* COMPLETE = "complete";
  ParticleBurst(Emitter emitter, TexturePtr texture);
  ~ParticleBurst() override;
  void start(double seconds);
  void stop(bool clear = false);
  void advanceTime(double seconds) override;
  bool finished() const override { return !emitting_; }
  Rectangle ownBounds() const override { return {}; }
  DisplayObject* hitTest(Point) override { return nullptr; }
  void render(Painter& painter) override;

 private:
  struct Particle;
  void emit();

  Emitter emitter_;
  TexturePtr texture_;
  std::vector<Particle> particles_;
  double left_ = 0, due_ = 0;
  bool emitting_ = false;
};

}  // namespace quorbel
