#include "ui/buttons/SwitchButton.h"

namespace quorbel {

void SwitchButton::build() {
  BaseButton::build();
  prepareComponents();
  layout();
  addChildren();
  addEventListener(CLICK, {this, &SwitchButton::switchState});
}

void SwitchButton::prepareComponents() {
  _img = picture(_stateTextures[INACTIVE]);
  switchModeTo(INACTIVE);
}

void SwitchButton::switchModeTo(int value) {
  if (value == _state || value < ACTIVE || value > INACTIVE) return;
  _state = value;
  _img->texture(textureNamed(_stateTextures[value]));
  _img->sizeToTexture();
  if (_viewport) _img->box(_viewport->width, _viewport->height);
  dispatchEvent(CHANGE);
}

}  // namespace quorbel
