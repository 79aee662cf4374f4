#pragma once

#include "ui/buttons/ToggleButton.h"

namespace quorbel {

// A toggle button whose icon always stays the same. While it is selected, a picture shines behind the icon.
class SettingsToggleButton : public ToggleButton {
 public:
  SettingsToggleButton(const std::string& icon, const std::string& activeBackground)
      : ToggleButton(icon, icon), background_(picture(activeBackground)) {}

  using ToggleButton::enabled;
  void enabled(bool v) override {
    ToggleButton::enabled(v);
    _view->alpha(v ? 1 : 0.5);
  }

 protected:
  void addChildren() override {
    background_->place((_view->width() - background_->width()) / 2,
                       (_view->height() - background_->height()) / 2);
    addChild(background_);
    ToggleButton::addChildren();
    update();
  }
  void update() override { background_->visible(_selected); }

 private:
  ImagePtr background_;
};

}  // namespace quorbel
