#pragma once

#include "ui/buttons/CustomButton.h"

namespace quorbel {

// A button that can be selected, and shows its second picture then. Each click changes that before listeners
// hear of the click.
class ToggleButton : public CustomButton {
 public:
  ToggleButton(const std::string& firstTextureName, const std::string& secondTextureName)
      : CustomButton(firstTextureName),
        _cashTexture(textureNamed(secondTextureName)),
        first_(_view->texture()) {}

  bool selected() const { return _selected; }
  void selected(bool v) {
    _selected = v;
    update();
  }

 protected:
  void build() override {
    CustomButton::build();
    addEventListener(CLICK, {this, [this] { selected(!_selected); }});
  }
  virtual void update() {
    _view->texture(_selected ? _cashTexture : first_);
    _view->sizeToTexture();
  }

  bool _selected = false;
  TexturePtr _cashTexture;

 private:
  TexturePtr first_;
};

}  // namespace quorbel
