#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

void CommonAdvancedPopup::fill(Column& content) {
  _icon = picture("icon_reload");
  _border = content.add(make<Showcase>(_icon));
}

void CommonAdvancedPopup::iconTextureName(const std::string& name) {
  _icon->texture(textureNamed(name));
  _icon->sizeToTexture();
  _border->centre();
}

}  // namespace quorbel
