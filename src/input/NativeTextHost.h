#pragma once

#include "input/IEngineTextField.h"
#include "ui/ITextInput.h"

namespace quorbel {

// A control with one text field. It passes settings on to the field and tells when the player confirms his
// text.
class NativeTextHost : public ITextInput {
 public:
  static constexpr const char* RETURN = "return";                      // the player confirms his text
  static constexpr const char *NEXT = "next", *PREVIOUS = "previous";  // he goes to another field of the form
  static constexpr const char* DICTIONARY = ITextInput::DICTATION;

  // `style` may have fontFamily, textAlign, fontSize, color, restrict, displayAsPassword, maxChars and
  // softKeyboardType. What it lacks stays as it is.
  void setup(const Value& style) override;
  const std::string& text() const override { return field_->text(); }
  void text(const std::string& v) override { field_->text(v); }
  void color(std::uint32_t v) { field_->color(v); }
  void restrict(const std::string& set) { field_->restrict(set); }
  void displayAsPassword(bool v) { field_->displayAsPassword(v); }
  void editable(bool v) override { field_->editable(v); }
  void assigneFocus() { field_->assignFocus(); }
  void resetFocus(bool hideKeyboard = true) override { field_->resetFocus(hideKeyboard); }
  int caret() const { return field_->selectionActiveIndex(); }
  virtual void hideTextField() { editable(false); }  // to be called before the control leaves the screen

 protected:
  void build() override;
  IEngineTextField& field() const { return *field_; }
  const Value& style() const { return style_; }

 private:
  void onKeyUp(const Event& event);

  EngineTextFieldPtr field_;
  Value style_;
};

}  // namespace quorbel
