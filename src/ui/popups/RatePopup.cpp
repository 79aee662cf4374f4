#include "ui/popups/RatePopup.h"

#include "core/Config.h"
#include "core/Constants.h"
#include "device/OpenAddress.h"
#include "device/Store.h"

namespace quorbel {

RatePopup::RatePopup() : CommonMainPopup("popup_bg_large", "label_rating", "cross_fiolet", "logo_mini") {}

void RatePopup::prepareComponents() {
  CommonMainPopup::prepareComponents();
  _bg->width(Constants::POPUP_BIG_SIZE.x);
  _bg->height(Constants::POPUP_BIG_SIZE.y);
  _border->height(210);
  _text->autoSize(AutoSize::Vertical);
  text("Vous aimez QUORBEL Mobile ?\nQuelle note donneriez-vous\nau jeu ?");

  _fiveStarsBtn = make<RateFiveStarsButton>();
  _fiveStarsBtn->addEventListener(BaseButton::CLICK, {this, &RatePopup::onFiveStars});
  _threeStarsBtn = make<Button>();
  _threeStarsBtn->addEventListener(BaseButton::CLICK, {this, [this] { hide(); }});
  _threeStarsBtn->labelSetup(Value::Map{
      {"fontName", "DINAlternate-Bold"}, {"width", 210}, {"height", 90}, {"autoSize", "horizontal"}});
  for (const auto& [button, label] :
       {std::pair{_threeStarsBtn, "3 étoiles ou moins"}, {_button, "Plus tard"}}) {
    button->fontSize(30);
    button->width(_fiveStarsBtn->width());
    button->height(78);
    button->text(label);
  }
}

void RatePopup::addChildren() {
  CommonMainPopup::addChildren();
  _item->addChild(_fiveStarsBtn);
  _item->addChild(_threeStarsBtn);
}

void RatePopup::layout() {
  CommonMainPopup::layout();
  placeBox(_closeButton->y() + 1.5 * _closeButton->height());
  double y = _text->y() + _text->height() + 20;
  for (const auto& button : {_fiveStarsBtn, _threeStarsBtn, _button}) {
    centreOnFrame(*button);
    button->y(y);
    y += button->height() + 10;
  }
}

void RatePopup::onFiveStars() {
  openAddress(Config::rateLink());
  Store::open(STORE)->save(Value::Map{{KEY, true}});
  hide();
}

}  // namespace quorbel
