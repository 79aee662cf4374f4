#include "ui/popups/ActivatePopup.h"

#include <cmath>

#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

namespace {
constexpr double HALO = 800, TURNS = 0.08;  // radians a second
}  // namespace

void ActivatePopup::data(Params value) {
  BasePopup::data(std::move(value));
  if (!_data) return;
  _iconTxt_name = _data.get(ICON_TEXTURE_NAME);
  _labelTxt_name = _data.get(LABEL_TEXTURE_NAME);
  _delay = _data.get(STAYS, 1000);
  _closeCallback = _data.get(CLOSE_CALLBACK);
  if (!isReady()) return;
  if (!isCreated()) return initializeContent();
  for (const auto& [image, name] : {std::pair{_icon, _iconTxt_name}, {_label, _labelTxt_name}}) {
    image->texture(textureNamed(name));
    image->sizeToTexture();
  }
  layout();
}

void ActivatePopup::initializeContent() {
  if (isReady()) BasePopup::initializeContent();
}

void ActivatePopup::prepareComponents() {
  BasePopup::prepareComponents();
  _touchWrapper = make<Quad>(Dimension::stageWidth(), Dimension::stageHeight());
  _touchWrapper->alpha(0);
  _galo = picture("bonus_galo");
  _galo->box(HALO, HALO);
  _galo->centrePivot();
  _icon = picture(_iconTxt_name);
  _label = picture(_labelTxt_name);
  for (const auto& image : {_galo, _icon, _label}) image->touchable(false);
  _delayCall = make<DelayCall>(_delay);
}

void ActivatePopup::addChildren() {
  BasePopup::addChildren();
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{_touchWrapper, _galo, _icon, _label})
    _item->addChild(part);
}

void ActivatePopup::layout() {
  BasePopup::layout();
  const double r = Dimension::relativeScale();
  auto half = [](double space) { return std::floor(space / 2); };
  _item->pivotX(Dimension::halfStageWidth());
  _item->pivotY(Dimension::halfStageHeight());
  _item->place(_item->pivotX(), _item->pivotY());
  const double top = Dimension::isIPhone5() ? 38 : -20 * r;
  _galo->place(half(Dimension::stageWidth()), top + HALO / 2);
  _icon->place(half(Dimension::stageWidth() - _icon->width()), top + half(HALO - _icon->height()) - 23 * r);
  _label->place(half(Dimension::stageWidth() - _label->width()), _icon->y() + _icon->height() + 20 * r);
}

void ActivatePopup::appear() {
  BasePopup::appear();
  const double seconds = 2 + _delay / 1000;  // until it has gone
  _galo->rotation(0);
  Stage::current()->clock()->tween(_galo.get(), seconds)->rotation(TURNS * seconds);
}

void ActivatePopup::onAppearCompleteHandler() {
  BasePopup::onAppearCompleteHandler();
  _touchWrapper->addTouchListener({this, &ActivatePopup::onTouch});
  _delayCall->delay(_delay);
  _delayCall->delayClouser = {this, &ActivatePopup::hide};
  _delayCall->start();
}

void ActivatePopup::onTouch(const Touch& touch) {
  if (touch.phase == TouchPhase::Ended && !touch.isLost) hide();
}

void ActivatePopup::hide() {
  if (!isCreated()) return asset()->removeFromParent();
  _delayCall->reset();
  _touchWrapper->removeTouchListener({this, &ActivatePopup::onTouch});
  BasePopup::hide();
}

void ActivatePopup::onHideCompleteHandler() {
  BasePopup::onHideCompleteHandler();
  const auto callback = std::exchange(_closeCallback, {});
  callback();
}

}  // namespace quorbel
