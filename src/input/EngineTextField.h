#pragma once

#include "input/IEngineTextField.h"
#include "input/TypedLine.h"
#include "stage/Quad.h"
#include "stage/TextField.h"

namespace quorbel {

// A single-line field drawn by the game. While it is typed in, a text too long for it scrolls with the caret;
// otherwise it is broken into smaller lines, so that it can be read whole. At most one field has the focus.
// Where the keys come from is up to the subclass.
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

  // Whoever types stops, and the keyboard leaves; false: nobody does.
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
  void edited();                                         // the player has changed the line
  std::string drawable(const std::string& typed) const;  // without the characters that the font lacks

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
