#include "input/NativeText.h"

#include "stage/Stage.h"

namespace quorbel {

namespace {
bool isReturn(const std::string& key) { return key == "Return" || key == "Keypad Enter"; }
}  // namespace

void NativeText::openKeyboard() {
  Stage& stage = *Stage::current();
  stage.keyListener({this, &NativeText::onKey});
  returnIsDown_ = false;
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
    press(event.text);
  } else if (event.kind == Kind::KeyUp) {
    // Only a key that was pressed here: the field may have got the focus by the same key.
    if (isReturn(event.text) && std::exchange(returnIsDown_, false)) dispatchEvent(KEY_UP, RETURN_KEY);
  } else {
    const std::string text = drawable(event.text);
    event.kind == Kind::Text ? line_.type(text) : line_.compose(text);
    edited();
  }
}

void NativeText::press(const std::string& key) {
  if (isReturn(key)) returnIsDown_ = true;
  if (key == "Backspace") line_.deleteBack();
  if (key == "Delete") line_.deleteNext();
  if (key == "Left") line_.caret(line_.caret() - 1);
  if (key == "Right") line_.caret(line_.caret() + 1);
  if (key == "Home") line_.caret(0);
  if (key == "End") line_.caret(line_.length());
  edited();
}

}  // namespace quorbel
