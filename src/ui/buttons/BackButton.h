#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// The arrow back to where the player came from. Screens widen its touch area with setHitArea().
class BackButton : public BaseButton {
 protected:
  void build() override {
    BaseButton::build();
    addChild(picture("arrow_r"));
  }
};

}  // namespace quorbel
