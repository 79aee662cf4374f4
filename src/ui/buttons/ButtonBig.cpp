/*
 * Scales the background by the width of the label: a label 150 wide gives 150 / 300 = 0.5, which
 * draws the 300 by 133 picture at 150 by 66.5.
 */
#include "ui/buttons/ButtonBig.h"

#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 300, HEIGHT = 133;
}

void ButtonBig::init() {
  Button::init();
  _textField->width(100);
  _textField->height(100);
  _textField->leading(10);
  _textField->color(styles::LEADING.color);
}

void ButtonBig::updateTextPosition() {
  scaleFactor = _textField->width() / WIDTH;
  if (_autoWidth) _buttonMC->width(WIDTH);
  if (_autoHeight) _buttonMC->height(HEIGHT);
  _buttonMC->scale(scaleFactor);
  _textField->height(HEIGHT);
  centreLabel();
}

}  // namespace quorbel
