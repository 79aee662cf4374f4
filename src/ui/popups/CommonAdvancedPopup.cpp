#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

void CommonAdvancedPopup::fill(Column& content) {
  _icon = picture("icon_reload");
  _icon->centrePivot();
  _border = content.add(boxed(_icon, WIDTH, 240, "rect_purpur"));
}

void CommonAdvancedPopup::iconTextureName(const std::string& name) {
  _icon->texture(textureNamed(name));
  _icon->sizeToTexture();
  _icon->centrePivot();
}

}  // namespace quorbel
