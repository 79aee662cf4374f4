#pragma once

#include "input/IEngineTextField.h"
#include "input/keyboard/InterfaceLift.h"
#include "input/keyboard/KeyBoardUI.h"

namespace quorbel {

// The game's own keyboard, for systems whose own one doesn't suit its fields. It slides up over the lower
// edge and moves the interface so that the field stays in sight. While it is up all touches are its own: one
// beside the keys presses the button that belongs to the field, if it meets that, and sends the keyboard
// away.
class VirtualKeyBoard : public Sprite {
 public:
  static constexpr const char* UPDATE = KeyBoardUI::UPDATE;  // a key was typed: its id, a string
  static constexpr const char* HIDE = "hide";                // it begins to leave
  static VirtualKeyBoard& getInstance();
  static bool active();  // it can be seen

  // `keys`: "number" for digits, anything else for letters. A field that is served already keeps its keys.
  void show(const std::shared_ptr<IEngineTextField>& field, const std::string& keys, IButton* button);
  void hide();
  void hideOnDeactivate();                                   // and nobody types any more
  const std::string& type() const { return keys_->type(); }  // a KeyBoardTypes: the keys that are shown
  Rectangle ownBounds() const override { return keys_->ownBounds(); }

 protected:
  void build() override;

 private:
  double top() const;  // where it stands when it is up
  void slide(double y, Callback<> done = nullptr);
  void onTouch(const Touch& touch);
  void touchButton(const Touch& touch);
  void leave();

  std::shared_ptr<KeyBoardUI> keys_;
  std::shared_ptr<InterfaceLift> lift_;
  std::weak_ptr<IEngineTextField> field_;
  IButton* button_ = nullptr;
  TweenPtr slide_;
  bool isUp_ = false;
};

}  // namespace quorbel
