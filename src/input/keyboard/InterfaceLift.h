#pragma once

#include "stage/Tween.h"

namespace quorbel {

// Moves the whole interface up so that the game's keyboard doesn't cover the text field, and down again.
class InterfaceLift : public Object {
 public:
  static constexpr double SECONDS = 0.3;
  static constexpr const char* EASING = "easeOutQuad";

  // `edge` is the upper edge of the keyboard on the stage.
  void showAbove(const DisplayObject& field, double edge);
  void lower();

 private:
  void glideTo(double y);

  std::weak_ptr<DisplayObject> interface_;
  double restY_ = 0;
  TweenPtr glide_;
};

}  // namespace quorbel
