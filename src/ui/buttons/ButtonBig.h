#pragma once

#include "ui/buttons/Button.h"

namespace quorbel {

// The big button: as wide as its label's box, always in the proportions of its drawing. Owners give the label
// a fixed width (labelSetup) before the text.
class ButtonBig : public Button {
 public:
  explicit ButtonBig(std::string text = "") : Button(std::move(text), "button") {}

  // Without the content's scale: whoever scales it multiplies these.
  double width() const override { return _buttonMC->layoutWidth() * scaleFactor; }
  double height() const override { return _buttonMC->layoutHeight() * scaleFactor; }
  using Button::height;
  using Button::width;

 protected:
  void init() override;
  void updateTextPosition() override;

 private:
  double scaleFactor = 1;  // of the drawing
};

}  // namespace quorbel
