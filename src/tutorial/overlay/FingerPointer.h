#pragma once

#include "tutorial/overlay/BasePointer.h"
#include "ui/Pictures.h"
#include "ui/motion/FadeAnimation.h"

namespace quorbel {

// A finger that taps on the middle of its target, again and again, or slides once along it.
class FingerPointer : public BasePointer {
 public:
  static constexpr double DEFAULT_ROTATION = -0.2617993877991494;      // -15 degrees
  static constexpr double TOUCH_ANIM_SPEED = 6, SLIDE_ANIM_SPPED = 2;  // radians a second

  void show() override;
  void hide() override;
  Point tip() const { return {finger_->x(), finger_->y()}; }

 protected:
  void build() override;

 private:
  void onFrame(double seconds);
  void tap();
  void slide();
  void moveTo(double way);
  void drawRing(double scale, double alpha);

  ImagePtr ring_, shadow_, finger_;
  std::shared_ptr<FadeAnimation> fade_;
  Point start_, fingerEnd_, shadowEnd_;
  double time_ = 0;
  bool moves_ = false, ringArmed_ = true, slid_ = false;
};

}  // namespace quorbel
