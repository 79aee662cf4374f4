#pragma once

#include <optional>

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A button with two states and a picture for each. A click changes the state before listeners hear of the
// click. Every change of the state raises "change".
class SwitchButton : public BaseButton {
 public:
  static constexpr int ACTIVE = 0, INACTIVE = 1;
  static constexpr const char* CHANGE = "change";

  // With a viewport the picture always has its size.
  SwitchButton(std::string activeTextureName, std::string inactiveTextureName,
               std::optional<Rectangle> viewport = {}, int id = -1)
      : _stateTextures{std::move(activeTextureName), std::move(inactiveTextureName)},
        _viewport(viewport),
        _id(id) {}

  int state() const { return _state; }
  void state(int value) { switchModeTo(value); }
  void switchState() { state(_state == ACTIVE ? INACTIVE : ACTIVE); }
  int id() const { return _id; }  // a number that tells its owner the buttons of a group apart
  void id(int v) { _id = v; }

 protected:
  void build() override;
  virtual void prepareComponents();
  virtual void layout() {}
  virtual void addChildren() { addChild(_img); }
  virtual void switchModeTo(int value);

  int _state = -1;
  std::string _stateTextures[2];
  ImagePtr _img;
  std::optional<Rectangle> _viewport;
  int _id;
};

}  // namespace quorbel
