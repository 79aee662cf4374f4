#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"
#include "ui/layout/Parts.h"
#include "ui/motion/Verdict.h"

namespace quorbel {

// A tab of the shop: an icon above a word.
class ShopTitleButton : public BaseButton {
 public:
  ShopTitleButton(std::string iconTextureName, std::string label)
      : iconName_(std::move(iconTextureName)), text_(std::move(label)) {}
  void active(bool v) {
    background_->texture(textureNamed(v ? "shop_button_group_rollover" : "shop_button_group"));
    label_->alpha(v ? 1 : DIMMED);
    light_->visible(false);
  }
  void expected() { light_->visible(true); }  // lights up the tab that opens when the products are known
  // Shakes the icon, unless it is shaking already: the tab can't open now.
  void refuse() {
    if (icon_->pivotX() == 0) shakeHead(*icon_);
  }

 protected:
  void build() override {
    constexpr double ICON_MIDDLE = 34, ICON = 0.82, LABEL_TOP = 57, LABEL_HEIGHT = 26;
    BaseButton::build();
    name(text_);
    background_ = picture("shop_button_group");
    icon_ = picture(iconName_, ICON);
    icon_->place((background_->width() - icon_->width()) / 2, ICON_MIDDLE - icon_->height() / 2);
    label_ = words(text_, styles::BUTTON.white().sized(20), background_->width() - 20, LABEL_HEIGHT);
    label_->place(10, LABEL_TOP);
    light_ = panel("textinput_focus", BODY.width + 2 * GLOW, BODY.height + 2 * GLOW);
    light_->place(BODY.x - GLOW, BODY.y - GLOW);
    addChildren(background_, light_, icon_, label_);
    active(false);
  }

 private:
  static constexpr double DIMMED = 0.85, GLOW = 16;  // GLOW: how far the light reaches beyond the tab
  static constexpr Rectangle BODY{4, 3, 160, 94};    // the tab itself, in the background's picture

  std::string iconName_, text_;
  ImagePtr background_, icon_;
  NineImagePtr light_;
  TextFieldPtr label_;
};

}  // namespace quorbel
