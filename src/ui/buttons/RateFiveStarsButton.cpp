#include "ui/buttons/RateFiveStarsButton.h"

#include <cmath>

namespace quorbel {

namespace {
constexpr double SCALE = 1.6, WIDTH = 380, HEIGHT = 155;
}

void RateFiveStarsButton::init() {
  Button::init();
  for (auto& star : _starImgs) addChild(star = picture("rating_star"));
  _textField->fontSize(44);
  _buttonMC->scale(SCALE);
  width(WIDTH / SCALE);
  height(HEIGHT / SCALE);
}

void RateFiveStarsButton::updateTextPosition() {
  Button::updateTextPosition();
  _textField->y(_textField->y() - 30);
  const double middle = std::trunc(_textField->x() + _textField->width() / 2);
  const double bottom = std::trunc(_textField->y() + _textField->height());
  for (std::size_t i = 0; i < _starImgs.size(); ++i)
    _starImgs[i]->place(middle + (_starImgs[i]->width() + 1) * (double(i) - 2.5), bottom - 3);
}

}  // namespace quorbel
