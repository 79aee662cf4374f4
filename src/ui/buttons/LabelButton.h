#pragma once

#include "ui/buttons/ButtonLabel.h"
#include "ui/buttons/CustomButton.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

// A button with a picture, which it gets by name, and a large violet text on it.
class LabelButton : public CustomButton {
 public:
  LabelButton(const std::string& text, const std::string& textureName)
      : CustomButton(textureName), label_(*_view, text, styles::BUTTON.font, 50, styles::BUTTON.color) {}

  void text(const std::string& v) { label_.field()->text(v); }
  void labelsetup(const Value& settings) { label_.setup(settings); }

 protected:
  void addChildren() override {
    CustomButton::addChildren();
    addChild(label_.field());
    label_.layout();
  }

 private:
  ButtonLabel label_;
};

}  // namespace quorbel
