#include "input/TextInput.h"

namespace quorbel {

namespace {
constexpr double EDGE = 16;  // of the background, above and below
}

void TextInput::build() {
  addChild(background_);
  NativeTextHost::build();
  setup(Value::Map{{"fontFamily", "DINPro-Medium"},
                   {"textAlign", "center"},
                   {"fontSize", fontSize_},
                   {"color", int(ACTIVE_TEXT_COLOR)}});
  addTouchListener({this, &TextInput::onTouch});
  addEventListener(IEngineTextField::CHANGE, {this, [this] { layout(); }});
  addEventListener(IEngineTextField::FOCUS_IN, {this, &TextInput::onFocusIn});
  addEventListener(IEngineTextField::FOCUS_OUT, {this, [this] { onFocusOut(); }});
}

void TextInput::setup(const Value& style) {
  NativeTextHost::setup(style);
  fontSize_ = style["fontSize"].number(fontSize_);
  leftPadding_ = style["leftPadding"].number(leftPadding_);
  rightPadding_ = style["rightPadding"].number(rightPadding_);
  layout();
}

void TextInput::update() { setup(Value(style())); }

void TextInput::text(const std::string& v) {
  NativeTextHost::text(v);
  update();
}

void TextInput::setInitText(const std::string& v, bool setToTF) {
  const Value& look = style()["initTextData"];
  field().color(std::uint32_t(look["color"].integer(INACTIVE_TEXT_COLOR)));
  fontSize_ = look["fontSize"].number(style()["fontSize"].number(fontSize_));
  displayAsPassword(false);
  NativeTextHost::text(setToTF ? v : "");
  initText_ = v;
  layout();
}

void TextInput::setInputAreaVisible(bool visible) {
  areaVisible_ = visible;
  if (!visible) resetFocus();
}

void TextInput::autoScale(bool v) {
  fitting_.enable = v;
  layout();
}

void TextInput::width(double v) {
  background_->width(v);
  layout();
}

void TextInput::height(double v) {
  background_->height(v);
  layout();
}

void TextInput::layout() {
  IEngineTextField& text = field();
  text.width(background_->width() - leftPadding_ - rightPadding_);
  text.height(background_->height() - 2 * EDGE);
  text.place(leftPadding_, EDGE);
  text.fontSize(fitting_.calculateFontSize(text, fontSize_));
}

void TextInput::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended && touch.isOn(*this) && areaVisible_ && field().editable())
    field().tap(touch);
}

void TextInput::onFocusIn() {
  update();
  if (text() == initText_) NativeTextHost::text("");
}

void TextInput::onFocusOut() {
  if (isEmpty())
    setInitText(std::string(initText_), true);
  else
    update();
}

}  // namespace quorbel
