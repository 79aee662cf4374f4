#pragma once

#include <array>

#include "core/BasicConstants.h"
#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A turning ring of eight dots: something is loading.
class BusyIndicator : public Sprite {
 public:
  static constexpr double ICON_RADIUS = 80, ICON_ANGLE = 3.14159265358979 / 4, DELAY = 0.08, SIZE = 210;
  explicit BusyIndicator(std::uint32_t color = BasicConstants::COLOR_LILAC, double radius = ICON_RADIUS)
      : color_(color), radius_(radius) {}
  void animate(bool turning);
  Rectangle ownBounds() const override {  // the same however the ring has turned
    const double reach = radius_ - ICON_RADIUS + SIZE / 2;
    return {-reach, -reach, 2 * reach, 2 * reach};
  }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  std::uint32_t color_;
  double radius_;
  std::array<ImagePtr, 8> dots_;
  double time_ = 0;
};

}  // namespace quorbel
