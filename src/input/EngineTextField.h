#pragma once

#include "input/IEngineTextField.h"
#include "input/TypedLine.h"
#include "stage/Quad.h"
#include "stage/TextField.h"

namespace quorbel {

// A text field of one line that the game draws itself. While the player types, a text that is too long
// scrolls with the caret; afterwards it is broken into smaller lines, so that he can read all of it. Only one
// field at a time has the focus. The subclasses differ in the keyboard that they get the keys from.
class EngineTextField : public IEngineTextField {
 public:
  const std::string& text() const override { return text_; }
  void text(const std::string& v) override;
  std::uint32_t color() const override { return label_->color(); }
  void color(std::uint32_t v) override;
  const std::string& fontFamily() const override { return label_->fontName(); }
  void fontFamily(const std::string& v) override;
  double fontSize() const override { return fontSize_; }
  void fontSize(double v) override;
  void textAlign(const std::string& v) override;
  void restrict(const std::string& set) override { line_.allowed = set; }
  void maxChars(int v) override { line_.maxChars = v; }
  void displayAsPassword(bool v) override;
  void setActionButton(IButton* button) override { actionButton_ = button; }
  double textWidth(double fontSize) const override;
  int selectionActiveIndex() const override { return line_.caret(); }
  void selectRange(int anchorIndex, int activeIndex) override;
  void pinCaret() override;
  bool editable() const override { return editable_; }
  void editable(bool v) override;
  bool focused() const override;
  void assignFocus() override;
  void resetFocus(bool hideKeyboard = true) override;
  void tap(const Touch& touch) override;

  // Takes the focus from the field that has it and hides the keyboard. Returns false when no field has it.
  static bool endTyping();

  using Sprite::height;
  using Sprite::width;
  void width(double v) override;
  void height(double v) override;
  Rectangle ownBounds() const override { return {0, 0, width_, height_}; }

 protected:
  void build() override;
  virtual void openKeyboard() = 0;
  virtual void closeKeyboard() = 0;
  void edited();                                         // to be called after the player has changed `line_`
  std::string drawable(const std::string& typed) const;  // `typed` without what the font can't write

  TypedLine line_;
  IButton* actionButton_ = nullptr;

 private:
  void layout();
  void blink(double seconds);
  std::string shown(const std::string& text) const;
  double widthOf(const std::string& text, double fontSize) const;
  void onStageTouch(const Touch& touch);

  std::string text_;
  TextFieldPtr label_;
  std::shared_ptr<Quad> caret_;
  double width_ = 0, height_ = 0, fontSize_ = 44, blinked_ = 0;
  bool editable_ = true, password_ = false;
};

}  // namespace quorbel
