#pragma once

#include <map>
#include <optional>

#include "device/Window.h"
#include "input/EngineTextField.h"

namespace quorbel {

// The field that the system's keyboards type in: the one on the desk, with its accents, and the one that the
// system shows on the screen.
class NativeText : public EngineTextField {
 public:
  void softKeyboardType(const std::string&) override {}  // the window system shows one kind only
  void typeAhead() override;
  void enterTypedAhead() override;
  void dropTypedAhead() override;

 protected:
  void openKeyboard() override;
  void closeKeyboard() override;

 private:
  void onKey(const WindowEvent& event);
  void onKeyAhead(const WindowEvent& event);
  void press(const std::string& key);
  void lift(const std::string& key, bool shift);

  // Keys that were pressed here, as the focus may have come by one of them, and whether Shift was held then.
  std::map<std::string, bool> down_;
  std::optional<TypedLine> ahead_;
};

}  // namespace quorbel
