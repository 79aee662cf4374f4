#pragma once

#include <set>

#include "device/Window.h"
#include "input/EngineTextField.h"

namespace quorbel {

// The field that the system's keyboards type in: the one on the desk, with its accents, and the one that the
// system shows on the screen.
class NativeText : public EngineTextField {
 public:
  void softKeyboardType(const std::string&) override {}  // the window system shows one kind only

 protected:
  void openKeyboard() override;
  void closeKeyboard() override;

 private:
  void onKey(const WindowEvent& event);
  void press(const std::string& key);
  void lift(const WindowEvent& key);

  std::set<std::string> down_;  // keys that were pressed here: the focus may have come by one of them
};

}  // namespace quorbel
