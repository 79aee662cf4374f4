#pragma once

#include <array>

#include "levels/map/CorridorPlan.h"
#include "levels/map/NicheLights.h"
#include "levels/map/Sill.h"
#include "stage/Tween.h"
#include "ui/Pictures.h"

namespace quorbel {

// The wall of the map's corridor with its niches, the floor in front and the names under the niches. Its
// pivot is the middle of the stage: enlarging the wall looks like walking up to the niche in the middle.
class CorridorWall : public Sprite {
 public:
  explicit CorridorWall(const CorridorPlan& plan) : plan_(plan) {}
  void scroll(double at);
  // 0 is the sill of the page in the middle, 1 that of its neighbour.
  Sill& sill(std::size_t index) { return *sills_[index]; }
  void swapSills() { std::swap(sills_[0], sills_[1]); }

  // Puts the wall at once where zoomIn() ends, out of sight, or where zoomOut() ends.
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
  std::array<ImagePtr, 2> carpets_;  // they continue the pictures on longer stages
  std::array<std::shared_ptr<Sill>, 2> sills_;
  std::shared_ptr<NicheLights> lights_;
};

}  // namespace quorbel
