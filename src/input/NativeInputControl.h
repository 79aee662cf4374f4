#pragma once

#include "device/Value.h"
#include "stage/Sprite.h"
#include "stage/TextField.h"
#include "ui/IButton.h"
#include "ui/Pictures.h"

namespace quorbel {

// The field of a typed answer. It only shows its text so far: nothing can be typed yet.
class NativeInputControl : public Sprite {
 public:
  static constexpr const char *RETURN = "return",  // the player confirms
      *SOFT_KEYBOARD_ACTIVATE = "softKeyboardActivate";

  explicit NativeInputControl(int state = 0) : state_(state) {}

  int state() const { return state_; }  // an AnswerStatesEnum: the colour; only 0 and 1 can be typed in
  void state(int v);
  const std::string& text() const { return label_->text(); }
  void text(const std::string& v) { label_->text(v); }
  void clear() { text(""); }
  void editable(bool) {}
  void autoScale(bool v) { label_->autoScale(v); }
  void setInitText(const std::string& value, bool setToTF = false) { text(setToTF ? value : ""); }
  void waitToChange() {}  // the first key replaces the text
  void assigneFocus() {}
  void hideKeyboard() {}
  void hideTextField() {}
  void setActionButton(IButton*) {}  // pressed through the on-screen keyboard too
  void setup(const Value& style);    // fontFamily, fontSize, color, paddings, initTextData, ...

  using Sprite::height;
  using Sprite::width;
  double width() const override { return box_->width() * scaleX(); }
  double height() const override { return box_->height() * scaleY(); }
  void width(double v) override;
  void height(double v) override;

 protected:
  void build() override;

 private:
  int state_;
  NineImagePtr box_;
  TextFieldPtr label_;
};

}  // namespace quorbel
