#pragma once

#include <array>

#include "levels/map/CorridorPlan.h"
#include "levels/map/NicheLights.h"
#include "levels/map/Sill.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The wall with its niches, the floor before it and the names under the niches. Its pivot is the middle of
// the stage, so that scaling it walks up to the niche in the middle.
class CorridorWall : public Sprite {
 public:
  explicit CorridorWall(const CorridorPlan& plan) : plan_(plan) {}
  void scroll(double at);
  Sill& sill(std::size_t index) { return *sills_[index]; }  // of the page in the middle; beside it
  void swapSills() { std::swap(sills_[0], sills_[1]); }

  // Before the niche, or back in the corridor.
  void stand(bool away);
  TweenPtr zoomIn();
  TweenPtr zoomOut();

 protected:
  void build() override;

 private:
  void addGround();
  TweenPtr zoom(const char* easing);
  void onZoom();

  const CorridorPlan& plan_;
  std::array<ImagePtr, 3> parts_;
  std::array<ImagePtr, 2> carpets_;  // they go on below the pictures where the stage is longer
  std::array<std::shared_ptr<Sill>, 2> sills_;
  std::shared_ptr<NicheLights> lights_;
};

}  // namespace quorbel
