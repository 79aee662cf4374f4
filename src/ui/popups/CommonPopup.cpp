#include "ui/popups/CommonPopup.h"

#include "core/Dimension.h"
#include "stage/Stage.h"
#include "ui/Paper.h"
#include "ui/popups/EarlyTap.h"
#include "ui/popups/PopupPile.h"

namespace quorbel {

namespace {
constexpr double RIM = 14, LIP = 12;  // of the frame, without pattern
}

void CommonPopup::prepareComponents() {
  BasePopup::prepareComponents();
  _bg = panel(_bgTextureName);
  floor_ = panel("popup_floor");
  showFloor(false);
  _titleImage = _titleTextureName.empty() ? make<Image>() : picture(_titleTextureName);
  if (_titleTextureName.empty()) _titleImage->box(10, 10);
  _closeButton = make<CustomButton>(_closeBtnTextureName);
  _closeButton->name(PopupPile::CROSS);
  _closeButton->addEventListener(BaseButton::CLICK, {this, [this] { onCloseClick(); }});
}

void CommonPopup::appear() {
  BasePopup::appear();
  Stage::current()->clock()->add(make<EarlyTap>(blackBackground, _item, _closeButton));
}

void CommonPopup::addChildren() {
  BasePopup::addChildren();
  _item->addChild(_bg);
  paper_ = make<Paper>(Point{_bg->width(), _bg->height()}, RIM, LIP);
  _item->addChild(paper_);
  _item->addChild(floor_);
  _item->addChild(_titleImage);
  _item->addChild(_closeButton);
  _item->pivotX(_bg->width() / 2);
  _item->pivotY(_item->ownBounds().height / 2);
}

void CommonPopup::layout() {
  BasePopup::layout();
  centreOnFrame(*_titleImage);
  _titleImage->y(0);
  _bg->y(_titleImage->height() / 2);
  paper_->y(_bg->y() + RIM);
  _closeButton->place(_bg->width() - 1.8 * _closeButton->width(), _bg->y() + 0.83 * _closeButton->height());
  _item->place(Dimension::halfStageWidth(), Dimension::halfStageHeight());
}

void CommonPopup::layFloor(double top) {
  constexpr Point EDGE{18.5, 30.5};  // from the frame's sides and from its foot
  showFloor(true);
  floor_->place(EDGE.x, top);
  floor_->width(_bg->width() - 2 * EDGE.x);
  floor_->height(_bg->y() + _bg->height() - EDGE.y - top);
}

void CommonPopup::centreOnFrame(DisplayObject& part) const { part.x((_bg->width() - part.width()) / 2); }

void CommonPopup::onHideCompleteHandler() {
  BasePopup::onHideCompleteHandler();
  closed();
}

}  // namespace quorbel
