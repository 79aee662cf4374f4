#pragma once

#include "ui/buttons/SwitchButton.h"

namespace quorbel {

// A switch with an icon in its middle.
class SwitchIconButton : public SwitchButton {
 public:
  SwitchIconButton(std::string activeTextureName, std::string inactiveTextureName,
                   std::optional<Rectangle> viewport, int id, std::string iconTextureName)
      : SwitchButton(std::move(activeTextureName), std::move(inactiveTextureName), viewport, id),
        iconName_(std::move(iconTextureName)) {}

 protected:
  void prepareComponents() override {
    SwitchButton::prepareComponents();
    icon_ = picture(iconName_);
  }
  void layout() override {
    SwitchButton::layout();
    icon_->place(_img->x() + (_img->width() - icon_->width()) / 2,
                 _img->y() + (_img->height() - icon_->height()) / 2);
  }
  void addChildren() override {
    SwitchButton::addChildren();
    addChild(icon_);
  }

 private:
  std::string iconName_;
  ImagePtr icon_;
};

}  // namespace quorbel
