#pragma once

#include "ui/buttons/Button.h"

namespace quorbel {

// The large button that leads on from a screen. It is as wide as the box of its label, and keeps the
// proportions of its picture. Its owner gives the label a fixed width with labelSetup() before the text.
class ButtonBig : public Button {
 public:
  explicit ButtonBig(std::string text = "") : Button(std::move(text), "button") {}

  // The size without the button's own scale: whoever scales the button has to multiply by that.
  double width() const override { return _buttonMC->layoutWidth() * scaleFactor; }
  double height() const override { return _buttonMC->layoutHeight() * scaleFactor; }
  using Button::height;
  using Button::width;

 protected:
  void init() override;
  void updateTextPosition() override;

 private:
  double scaleFactor = 1;  // the scale of the picture
};

}  // namespace quorbel
