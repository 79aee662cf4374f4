#pragma once

#include "tutorial/overlay/BasePointer.h"
#include "tutorial/overlay/SpotFilter.h"
#include "ui/Pictures.h"

namespace quorbel {

// Darkens the stage except for a round spot on the target, which has a thin golden ring.
class CirclePointer : public BasePointer {
 public:
  void show() override;
  void hide() override { spot_.reverse(); }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);

  SpotFilter spot_{0, 0};
  ImagePtr dark_;
  NineImagePtr ring_;
};

}  // namespace quorbel
