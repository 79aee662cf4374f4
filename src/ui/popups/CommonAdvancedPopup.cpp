#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

void CommonAdvancedPopup::fill(Column& content) {
  _icon = picture("icon_reload");
  _sign = make<Sprite>();
  _sign->addChild(_icon);
  _border = show(content, _sign);
}

void CommonAdvancedPopup::iconTextureName(const std::string& name) {
  _icon->texture(textureNamed(name));
  _icon->sizeToTexture();
  _border->centre();
}

}  // namespace quorbel
