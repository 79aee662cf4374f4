#pragma once

#include <array>

#include "stage/Sprite.h"
#include "ui/Pictures.h"

namespace quorbel {

// A ring of eight dots that turns while it is on the stage: something is loading.
class BusyIndicator : public Sprite {
 public:
  static constexpr double ICON_RADIUS = 80, ICON_ANGLE = 3.14159265358979 / 4, DELAY = 0.08;
  void animate(bool turning);

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  std::array<ImagePtr, 8> dots_;
  double time_ = 0;
};

}  // namespace quorbel
