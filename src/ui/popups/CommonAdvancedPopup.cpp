#include "ui/popups/CommonAdvancedPopup.h"

namespace quorbel {

void CommonAdvancedPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _border = picture("rect_purpur");
  _icon = picture("icon_reload");
}

void CommonAdvancedPopup::addChildren() {
  CommonPopup::addChildren();
  _item->addChild(_border);
  _item->addChild(_icon);
}

void CommonAdvancedPopup::layout() {
  CommonPopup::layout();
  _border->y(_closeButton->y() + 1.1 * _closeButton->height());
  placeBox();
}

void CommonAdvancedPopup::placeBox() {
  centreOnFrame(*_border);
  centreOnFrame(*_icon);
  _icon->y(_border->y() + (_border->height() - _icon->height()) / 2);
}

void CommonAdvancedPopup::show(Image& image, const std::string& name) {
  image.texture(textureNamed(name));
  image.sizeToTexture();
  placeBox();
}

}  // namespace quorbel
