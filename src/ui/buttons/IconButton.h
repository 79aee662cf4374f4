#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// An icon on a background that has a drop shadow. The icon turns grey while the button is disabled.
class IconButton : public BaseButton {
 public:
  static constexpr Point SHADOW_OFFSET{5, -5};

  IconButton(TexturePtr texture, TexturePtr iconTexture)
      : background_(make<Image>(std::move(texture))), icon_(make<Image>(std::move(iconTexture))) {}

  void setIconScale(double value) {  // also centres the icon, clear of the shadow
    icon_->scale(value);
    icon_->place((background_->width() - icon_->width()) / 2,
                 (background_->height() + SHADOW_OFFSET.y - icon_->height()) / 2);
  }
  using BaseButton::enabled;
  void enabled(bool v) override {
    BaseButton::enabled(v);
    icon_->color(v ? 0xFFFFFF : 0x666666);
  }

 protected:
  void build() override {
    BaseButton::build();
    addChild(background_);
    addChild(icon_);
  }

 private:
  ImagePtr background_, icon_;
};

}  // namespace quorbel
