#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The golden sign of a mission that guards a champion, its centre at the origin.
class MissionButton : public BaseButton {
 public:
  static constexpr double WIDTH = 434, HEIGHT = 206;

 protected:
  void build() override {
    BaseButton::build();
    auto shadow = picture("soft_disc"), sign = picture("missionGold");
    shadow->color(0);
    shadow->alpha(0.25);
    shadow->box(WIDTH, HEIGHT * 0.6);
    shadow->place(-WIDTH / 2 - 10, 0);
    sign->box(WIDTH, HEIGHT);
    sign->place(-WIDTH / 2, -HEIGHT / 2);
    addChildren(shadow, sign);
  }
};

}  // namespace quorbel
