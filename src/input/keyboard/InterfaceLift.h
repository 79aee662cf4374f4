#pragma once

#include "stage/Tween.h"

namespace quorbel {

// Moves everything that is shown up, as far as the keyboard would cover the field, and down again.
class InterfaceLift : public Object {
 public:
  static constexpr double SECONDS = 0.3;
  static constexpr const char* EASING = "easeOutQuad";

  void showAbove(const DisplayObject& field, double edge);  // of the keyboard, on the stage
  void lower();

 private:
  void glideTo(double y);

  std::weak_ptr<DisplayObject> interface_;
  double restY_ = 0;
  TweenPtr glide_;
};

}  // namespace quorbel
