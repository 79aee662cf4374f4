/*
 * Extends the labelled button with a strip and a row of stars near the lower edge of its text,
 * which is raised to make room.
 */
#include "ui/buttons/RateFiveStarsButton.h"

#include <cmath>

#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {
constexpr double SCALE = 1.6, WIDTH = 380, HEIGHT = 155, STRIP = 270;
}

void RateFiveStarsButton::init() {
  Button::init();
  strip_ = make<NineImage>(NineTexture{textureNamed("purpur_rect"), {30, 20, 90, 15}});
  strip_->width(STRIP);
  strip_->height(50);
  addChild(strip_);
  for (auto& star : _starImgs) addChild(star = picture("rating_star", 0.85));
  _textField->fontSize(44);
  _textField->color(styles::LEADING.color);
  _buttonMC->scale(SCALE);
  // Sized before scaling: 237.5 * 1.6 = 380. This already runs updateTextPosition(), so the strip
  // and stars have to exist.
  width(WIDTH / SCALE);
  height(HEIGHT / SCALE);
}

void RateFiveStarsButton::updateTextPosition() {
  Button::updateTextPosition();
  _textField->y(_textField->y() - 29);
  const double middle = std::trunc(_textField->x() + _textField->width() / 2);
  const double bottom = std::trunc(_textField->y() + _textField->height());
  strip_->place(middle - STRIP / 2, bottom - 12);
  // With stars 40 wide the step is 41, and the first begins 102.5 left of the middle.
  for (std::size_t i = 0; i < _starImgs.size(); ++i)
    _starImgs[i]->place(middle + (_starImgs[i]->width() + 1) * (double(i) - 2.5), bottom - 10);
}

}  // namespace quorbel
