#include "ui/popups/FastPopup.h"

#include "core/Dimension.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double WIDTH = 487, HEIGHT = 418, ICON_TOP = 80, ICON_HEIGHT = 160;
constexpr double SHOWN = 1500;  // milliseconds
}  // namespace

void FastPopup::data(Params value) {
  BasePopup::data(std::move(value));
  if (!_data) return;
  _text = _data.get<std::string>("text");
  _textField->text(_text);
}

void FastPopup::prepareComponents() {
  BasePopup::prepareComponents();
  _bg = panel(_bgTextureName, WIDTH, HEIGHT);
  _textField = words(_text, styles::TEXT, WIDTH * 0.8, 140);
  if (!iconName_.empty()) _iconImage = picture(iconName_);
  _timer = make<Timer>(SHOWN);
  _timer->onTimer = {this, [this] { hide(); }};
}

void FastPopup::addChildren() {
  BasePopup::addChildren();
  _item->addChild(_bg);
  _item->addChild(_textField);
  _item->addChild(_iconImage);
}

void FastPopup::layout() {
  BasePopup::layout();
  _textField->place((WIDTH - _textField->width()) / 2, (HEIGHT - _textField->height()) / 2);
  if (_iconImage) {
    _iconImage->centrePivot();
    _iconImage->scale(ICON_HEIGHT / _iconImage->ownBounds().height);
    placeIcon(*_iconImage);
  }
  _item->pivotX(WIDTH / 2);
  _item->pivotY(HEIGHT / 2);
  _item->place(Dimension::halfStageWidth(), Dimension::halfStageHeight());
}

void FastPopup::placeIcon(DisplayObject& icon) {
  icon.place(WIDTH / 2, ICON_TOP + icon.height() / 2);
  _textField->y(HEIGHT - 1.2 * _textField->height());
}

void FastPopup::onAppearCompleteHandler() {
  BasePopup::onAppearCompleteHandler();
  _timer->start();
}

void FastPopup::hide() {
  _timer->reset();
  BasePopup::hide();
}

void FastPopup::onHideCompleteHandler() {
  BasePopup::onHideCompleteHandler();
  closed();
}

}  // namespace quorbel
