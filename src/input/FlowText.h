#pragma once

#include "input/EngineTextField.h"

namespace quorbel {

// The text field for the game's own keyboard, VirtualKeyBoard. The caret stays behind the text.
class FlowText : public EngineTextField {
 public:
  void softKeyboardType(const std::string& v) override { softKeyboardType_ = v; }
  void tap(const Touch&) override { assignFocus(); }

 protected:
  void build() override;
  void openKeyboard() override;
  void closeKeyboard() override;

 private:
  void onKey(const Event& event);
  void stopListening();

  std::string softKeyboardType_ = "default";
};

}  // namespace quorbel
