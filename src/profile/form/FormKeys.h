#pragma once

#include "device/Window.h"
#include "input/TextInput.h"
#include "stage/Tween.h"

namespace quorbel {

// Leads a player through the fields of a page. Tab and the arrows go from field to field, return puts the
// keyboard away and, pressed once more, confirms the page. The page moves up as far as a keyboard on the
// screen would cover the field in use.
class FormKeys : public Object {
 public:
  FormKeys(SpritePtr page, std::vector<std::shared_ptr<TextInput>> fields, Callback<> confirm)
      : page_(std::move(page)), fields_(std::move(fields)), confirm_(std::move(confirm)) {}

  void active(bool v);                          // true as long as the page is shown
  bool onScreen = Window::hasScreenKeyboard();  // the keyboard is on the screen and covers its lower part

 protected:
  void build() override;

 private:
  void onKey(const WindowEvent& event);
  void onTouch(const Touch& touch);
  void onFocusOut();
  void go(int steps);
  int current() const;  // the index of the field in use; -1: none
  void settle();

  SpritePtr page_;
  std::vector<std::shared_ptr<TextInput>> fields_;
  Callback<> confirm_;
  TweenPtr slide_;
  bool active_ = false, touched_ = false;
};

}  // namespace quorbel
