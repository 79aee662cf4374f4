#include "input/NativeText.h"

#include "stage/Stage.h"

namespace quorbel {

void NativeText::openKeyboard() {
  Stage& stage = *Stage::current();
  stage.keyListener({this, &NativeText::onKey});
  down_.clear();
  const Rectangle area = bounds(nullptr);  // the system keeps its keyboard off it
  const double pixels = Window::width() / stage.stageWidth();
  Window::startTextInput(area.x * pixels, area.y * pixels, area.width * pixels, area.height * pixels);
}

void NativeText::closeKeyboard() {
  Stage::current()->keyListener(nullptr);
  Window::stopTextInput();
}

void NativeText::onKey(const WindowEvent& event) {
  using Kind = WindowEvent::Kind;
  if (event.kind == Kind::KeyDown) {
    down_[event.text] = event.shift;
    press(event.text);
  } else if (event.kind == Kind::KeyUp) {
    if (const auto key = down_.extract(event.text)) lift(key.key(), key.mapped());
  } else {
    const std::string text = drawable(event.text);
    event.kind == Kind::Text ? line_.type(text) : line_.compose(text);
    edited();
  }
}

void NativeText::press(const std::string& key) {
  if (key == "Backspace") line_.deleteBack();
  if (key == "Delete") line_.deleteNext();
  if (key == "Left") line_.caret(line_.caret() - 1);
  if (key == "Right") line_.caret(line_.caret() + 1);
  if (key == "Home") line_.caret(0);
  if (key == "End") line_.caret(line_.length());
  edited();
}

void NativeText::lift(const std::string& key, bool shift) {
  if (key == "Return" || key == "Keypad Enter") dispatchEvent(KEY_UP, RETURN_KEY);
  if (key == "Tab") dispatchEvent(KEY_UP, shift ? PREVIOUS_KEY : NEXT_KEY);
  if (key == "Down") dispatchEvent(KEY_UP, NEXT_KEY);
  if (key == "Up") dispatchEvent(KEY_UP, PREVIOUS_KEY);
}

}  // namespace quorbel
