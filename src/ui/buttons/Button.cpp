/*
 * Shows a label on a nine-slice background, which darkens and sinks together with the label while
 * pressed. build() runs init() before text(), because text() writes to the field that init()
 * makes. Changes of text, letter size or box size go through updateTextPosition(), which
 * subclasses override to arrange their own parts. The pressed state is not stored: state() reads
 * it back from the colour of the background.
 */
#include "ui/buttons/Button.h"

#include <cmath>

#include "core/ScaleAssets.h"
#include "ui/Pictures.h"
#include "ui/layout/TextStyle.h"

namespace quorbel {

namespace {

constexpr double SUNK = 3;    // while it is pressed
constexpr double PALE = 0.5;  // while it is disabled

// Half of a whole number, rounded down: labels stand on whole pixels.
double halfOf(double space) { return std::floor(std::trunc(space) / 2); }

}  // namespace

Button::Button(std::string text, std::string texture)
    : _scale9TextureName(texture.empty() ? "button_popup" : std::move(texture)), _text(std::move(text)) {}

void Button::build() {
  BaseButton::build();
  init();
  text(_text);
}

void Button::init() {
  _buttonMC = panel(_scale9TextureName);
  _textField = make<TextField>(300, 60, "", styles::BUTTON.font, 30, styles::BUTTON.color);
  _textField->leading(5);
  _textField->autoSize(AutoSize::Both);
  _textField->autoScale(true);  // once its box is fixed
  _textField->padding(24, 14);
  addChild(_buttonMC);
  addChild(_textField);
}

void Button::text(std::string v) {
  _text = std::move(v);
  _textField->text(_text);
  updateTextPosition();
}

double Button::fontSize() const { return _textField->fontSize(); }

void Button::fontSize(double v) {
  _textField->fontSize(v);
  updateTextPosition();
}

void Button::labelSetup(const Value& settings) {
  // This does not lay out again, so the background follows the new properties with the next
  // text(), fontSize(), width() or height().
  for (const auto& [name, value] : settings.map()) _textField->setProperty(name, value);
}

void Button::look(const std::string& texture, std::uint32_t labelColor) {
  _buttonMC->texture(ScaleAssets::get9Texture(texture));
  _textField->color(labelColor);
}

std::uint32_t Button::color() const { return _buttonMC->color(); }
void Button::color(std::uint32_t v) { _buttonMC->color(v); }

double Button::width() const { return _buttonMC->layoutWidth() * _buttonMC->scaleX() * scaleX(); }
double Button::height() const { return _buttonMC->layoutHeight() * _buttonMC->scaleY() * scaleY(); }

void Button::width(double v) {
  _autoWidth = false;
  _buttonMC->width(v);
  updateTextPosition();
}

void Button::height(double v) {
  _autoHeight = false;
  _buttonMC->height(v);
  updateTextPosition();
}

void Button::updateTextPosition() {
  if (_autoWidth) _buttonMC->width(_textField->width() + 2 * HORIZONTAL_PADDING);
  if (_autoHeight) _buttonMC->height(_textField->height() + 2 * VERTICAL_PADDING);
  centreLabel();
}

void Button::centreLabel() {
  // A label larger than the background hangs over on both sides: one that is 5 too wide stands at
  // halfOf(-5) = -3.
  _textField->place(halfOf(_buttonMC->width() - _textField->width()),
                    halfOf(_buttonMC->height() - _textField->height()));
}

void Button::setStateToDown() {
  color(DOWN_COLOR);
  sink(SUNK);
}

void Button::setStateToUp() {
  // restColor_ instead of UP_COLOR keeps a dimmed button dim after a press.
  color(restColor_);
  sink(0);
}

void Button::enabled(bool v) {
  BaseButton::enabled(v);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{_buttonMC, _textField})
    part->alpha(v ? 1 : PALE);
}

void Button::dimmed(bool v) {
  restColor_ = v ? DIM_COLOR : UP_COLOR;
  _textField->alpha(v ? PALE : 1);
  // While the button is down its colour has to stay DOWN_COLOR, or state() would report it as up;
  // setStateToUp() brings in the new colour.
  if (state() == 0) color(restColor_);
}

void Button::sink(double depth) {
  // Moving the pivot draws the parts lower and leaves their x and y to centreLabel().
  _buttonMC->pivotY(-depth);
  _textField->pivotY(-depth);
}
int Button::state() const { return color() == DOWN_COLOR; }
void Button::dipatchTapEvent() { dispatchEvent(CLICK); }

std::optional<Rectangle> Button::getViewPort(const DisplayObject* space) const {
  if (!parent()) return std::nullopt;
  return bounds(space);
}

void Button::button_touchHandler(const Touch& touch) {
  if (touch.phase == TouchPhase::Began) setStateToDown();
  if (touch.phase != TouchPhase::Ended) return;
  // The look is restored before the click goes out, so nothing here touches the button after a
  // listener may have disposed of it.
  setStateToUp();
  if (enabled() && endsInside(touch)) dipatchTapEvent();
}

}  // namespace quorbel
