#pragma once

#include "input/IEngineTextField.h"
#include "input/keyboard/InterfaceLift.h"
#include "input/keyboard/KeyBoardUI.h"

namespace quorbel {

// The game's own keyboard, for systems whose keyboard doesn't suit the game's text fields. It slides up from
// the lower edge of the screen and moves the interface so that the player still sees the field. While it is
// up it receives all touches. One beside the keys hides the keyboard, and also presses the button that
// belongs to the field if it hits that.
class VirtualKeyBoard : public Sprite {
 public:
  static constexpr const char* UPDATE = KeyBoardUI::UPDATE;  // a key was typed: its id, a string
  static constexpr const char* HIDE = "hide";                // it begins to slide away
  static VirtualKeyBoard& getInstance();
  static bool active();  // whether any of it can be seen

  // `keys` is "number" for digits, or anything else for letters. If the keyboard is already up for this
  // field, it keeps the keys that it shows.
  void show(const std::shared_ptr<IEngineTextField>& field, const std::string& keys, IButton* button);
  void hide();
  void hideOnDeactivate();                                   // also takes the focus from the field
  const std::string& type() const { return keys_->type(); }  // which keys it shows, a KeyBoardTypes
  Rectangle ownBounds() const override { return keys_->ownBounds(); }

 protected:
  void build() override;

 private:
  double top() const;  // its y when it is up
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
