#pragma once

#include "core/Constants.h"
#include "ui/popups/CommonMainPopup.h"

namespace quorbel {

// A gift of credits finds no room.
class GaugeFullPopup : public CommonMainPopup {
 public:
  static constexpr const char* NAME = "GaugeFullPopup";
  GaugeFullPopup() : CommonMainPopup("popup_bg_large", "label_jauge_pleine", "cross_fiolet", "token_full") {}
  std::string name() const override { return NAME; }

 protected:
  void prepareComponents() override {
    CommonMainPopup::prepareComponents();
    _bg->width(Constants::POPUP_BIG_SIZE.x);
    _bg->height(625);
    _border->width(465);
    _border->height(265);
    _button->visible(false);
    text(
        "Votre jauge de question est pleine.\n\nUtilisez votre question offerte quand\nvous en aurez "
        "besoin.");
  }
  void layout() override {
    CommonMainPopup::layout();
    placeBox(_closeButton->y() + _closeButton->height() + 10);
    _text->height(_bg->y() + _bg->height() - 30 - _text->y());
  }
};

}  // namespace quorbel
