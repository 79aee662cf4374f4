#include "input/FlowText.h"

#include "input/keyboard/VirtualKeyBoard.h"

namespace quorbel {

void FlowText::build() {
  EngineTextField::build();
  addEventListener(FOCUS_OUT, {this, &FlowText::stopListening});
}

void FlowText::openKeyboard() {
  auto& keyboard = VirtualKeyBoard::getInstance();
  keyboard.addEventListener(VirtualKeyBoard::UPDATE, {this, &FlowText::onKey});
  keyboard.show(sharedOf<IEngineTextField>(this), softKeyboardType_, actionButton_);
}

void FlowText::closeKeyboard() { VirtualKeyBoard::getInstance().hide(); }

void FlowText::stopListening() {
  VirtualKeyBoard::getInstance().removeEventListener(VirtualKeyBoard::UPDATE, {this, &FlowText::onKey});
}

void FlowText::onKey(const Event& event) {
  using T = KeyBoardTypes;
  const auto& key = std::any_cast<const std::string&>(event.data);
  if (key == T::ENTER) {
    dispatchEvent(KEY_UP, RETURN_KEY);
    return resetFocus();
  }
  if (key == T::TAB) return dispatchEvent(KEY_UP, NEXT_KEY);
  if (key == T::DICTATION) return dispatchEvent(KEY_UP, DICTATION_KEY);
  if (key == T::DELETE)
    line_.deleteBack();
  else
    line_.type(key == T::SPACE ? " " : key);
  edited();
}

}  // namespace quorbel
