#pragma once

#include <cstdint>
#include <string>

#include "stage/Sprite.h"
#include "stage/Touch.h"

namespace quorbel {

class IButton;

// The text of a control that can be typed in: it shows the text with its caret and knows the keyboard that
// feeds it. Sizes are logical points. The text written by code raises no event.
class IEngineTextField : public Sprite {
 public:
  static constexpr const char* CHANGE = "change";  // the player has changed the text
  static constexpr const char *FOCUS_IN = "focusIn", *FOCUS_OUT = "focusOut";
  static constexpr const char *SOFT_KEYBOARD_ACTIVATE = "softKeyboardActivate",
                              *SOFT_KEYBOARD_DEACTIVATE = "softKeyboardDeactivate";
  static constexpr const char* KEY_UP = "keyUp";  // its data is one of these keys, an int:
  static constexpr int RETURN_KEY = 13, DICTATION_KEY = 80808;
  static constexpr int NEXT_KEY = 9, PREVIOUS_KEY = 38;  // to another field of the form

  virtual const std::string& text() const = 0;
  virtual void text(const std::string& v) = 0;  // the caret follows it
  virtual std::uint32_t color() const = 0;
  virtual void color(std::uint32_t v) = 0;
  virtual const std::string& fontFamily() const = 0;
  virtual void fontFamily(const std::string& v) = 0;
  virtual double fontSize() const = 0;
  virtual void fontSize(double v) = 0;
  virtual void textAlign(const std::string& v) = 0;   // "left", "center", "right"
  virtual void restrict(const std::string& set) = 0;  // what may be typed, as "A-Z a-z 0-9"; empty: anything
  virtual void maxChars(int v) = 0;                   // 0: no limit
  virtual void displayAsPassword(bool v) = 0;
  virtual void softKeyboardType(const std::string& v) = 0;  // "default", "number", "email"
  virtual void setActionButton(IButton* button) = 0;        // one that the keyboard may press for this field
  virtual double textWidth(double fontSize) const = 0;      // on one line

  virtual int selectionActiveIndex() const = 0;  // the caret's place
  virtual void selectRange(int anchorIndex, int activeIndex) = 0;
  virtual void pinCaret() = 0;  // behind the text, whatever the player does, until another is written

  virtual bool editable() const = 0;
  virtual void editable(bool v) = 0;
  virtual bool focused() const = 0;
  virtual void assignFocus() = 0;  // and the keyboard comes up; nothing unless it is editable and shown
  virtual void resetFocus(bool hideKeyboard = true) = 0;
  virtual void tap(const Touch& touch) = 0;  // focus, the caret where the finger was

  // The player may type before the field has come: a keyboard of keys is heard from now on, and what it typed
  // is entered when the field is ready for it, or dropped when it doesn't come.
  virtual void typeAhead() {}
  virtual void enterTypedAhead() {}
  virtual void dropTypedAhead() {}
};

using EngineTextFieldPtr = std::shared_ptr<IEngineTextField>;

}  // namespace quorbel
