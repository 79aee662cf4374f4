#pragma once

#include "input/BaseSpeechStrategy.h"
#include "ui/Pictures.h"

namespace quorbel {

// The input for a typed answer. Its state, an AnswerStatesEnum, decides its colour. The player can type only
// while it waits for his answer, in lilac or blue.
class NativeInputControl : public TextInput {
 public:
  static constexpr int LONGEST_ANSWER = 200;  // characters
  explicit NativeInputControl(int state = 0);

  int state() const { return state_; }
  void state(int v);
  void editable(bool v) override { TextInput::editable(v && isOpen()); }
  void setInputAreaVisible(bool visible) override { TextInput::setInputAreaVisible(visible && isOpen()); }
  void clear() { NativeTextHost::text(""); }
  using TextInput::setInitText;
  void setInitText(const std::string& v, bool setToTF) override;
  void waitToChange();                       // from now on the first key replaces the placeholder
  void typeAhead() { field().typeAhead(); }  // for what the player types before waitToChange()
  void fadeTextIn();
  void hideTextField() override;
  void hideKeyboard() override;

 protected:
  void build() override;
  void layout() override;
  void onFocusOut() override;

 private:
  bool isOpen() const { return state_ == 0 || state_ == 1; }
  void updateAfterFirstChange(const std::string& entered);

  int state_;
  ImagePtr hotspot_;
  std::shared_ptr<BaseSpeechStrategy> speech_;
};

}  // namespace quorbel
