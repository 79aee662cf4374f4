#pragma once

#include "ui/Pictures.h"
#include "ui/buttons/BaseButton.h"

namespace quorbel {

// A button that is one picture, which it gets by name. An invisible square of 100 around the upper left
// corner of its content takes touches too, so that small crosses and arrows are easy to hit.
class CustomButton : public BaseButton {
 public:
  explicit CustomButton(const std::string& textureName) : _view(picture(textureName)) {}

  std::uint32_t color() const { return _view->color(); }
  void color(std::uint32_t rgb) { _view->color(rgb); }

 protected:
  void build() override {
    BaseButton::build();
    setHitArea({0, 0, 100, 100});
    addChildren();
  }
  virtual void addChildren() { addChild(_view); }

  ImagePtr _view;
};

}  // namespace quorbel
