#include "ui/popups/CommonMainPopup.h"

#include "core/Constants.h"

namespace quorbel {

void CommonMainPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _hotspot = picture("hotspot");
  _hotspot->height(_hotspot->height() + 1);
  _hotspot->alpha(Constants::HOTSPOT_ALPHA);
  _border = panel(_borderTextureName, 450, 250);
  _icon = picture(_iconTextureName);
  _text = make<TextField>(_border->width(), 100, "", "DINPro-Regular", 26, Constants::COLOR_LILAC);
  _text->autoScale(true);
  _button = make<Button>();
  _button->labelSetup(
      Value::Map{{"fontName", "DINAlternate-Bold"}, {"width", 210}, {"height", 90}, {"autoSize", "none"}});
  _button->addEventListener(BaseButton::CLICK, {this, [this] { onButtonClick(); }});
}

void CommonMainPopup::addChildren() {
  CommonPopup::addChildren();
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{_border, _hotspot, _icon, _text, _button})
    _item->addChild(part);
}

void CommonMainPopup::layout() {
  CommonPopup::layout();
  placeBox(_closeButton->y() + 2 * _closeButton->height());
  centreOnFrame(*_button);
  _button->y(_bg->y() + _bg->height() - _titleImage->height() / 2 - _button->height());
  _text->height(_button->y() - _text->y());
}

void CommonMainPopup::placeBox(double top) {
  centreOnFrame(*_border);
  _border->y(top);
  _hotspot->place(_border->x() + _border->width() - 21 - _hotspot->width(), top + 12);
  centreOnFrame(*_icon);
  _icon->y(top + (_border->height() - _icon->height()) / 2);
  centreOnFrame(*_text);
  _text->y(top + 1.1 * _border->height());
}

}  // namespace quorbel
