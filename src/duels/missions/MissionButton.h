#pragma once

#include "ui/buttons/CustomButton.h"

namespace quorbel {

// The golden sign of a mission that guards a champion. Its centre is at the origin.
class MissionButton : public CustomButton {
 public:
  static constexpr double WIDTH = 434, HEIGHT = 206;
  explicit MissionButton(bool shadow = true) : CustomButton("missionGold"), shadow_(shadow) {}

 protected:
  void addChildren() override {
    _view->box(WIDTH, HEIGHT);
    _view->place(-WIDTH / 2, -HEIGHT / 2);
    if (shadow_) {
      auto shadow = picture("missionButtonShadow");
      shadow->place(_view->x() - 20, -10);
      addChild(shadow);
    }
    CustomButton::addChildren();
  }

 private:
  bool shadow_;
};

}  // namespace quorbel
