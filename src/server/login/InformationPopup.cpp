#include "server/login/InformationPopup.h"

#include "core/Constants.h"
#include "core/FontsEnum.h"
#include "core/Game.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"

namespace quorbel {

void InformationPopup::prepareComponents() {
  CommonPopup::prepareComponents();
  _bg->width(Constants::POPUP_BIG_SIZE.x);
  _bg->height(Constants::POPUP_BIG_SIZE.y);
  _closeButton->visible(false);
  message_ = make<TextField>(Constants::POPUP_BIG_SIZE.x - 64, 120, TextsEnum::INFO_POPUP,
                             FontsEnum::DINAlternate_RegularTTF, 30, FontsEnum::MAIN_POPUP_TEXT_COLOR);
  message_->autoScale(true);
  for (std::size_t i = 0; i < cards_.size(); ++i) {
    cards_[i] = make<UserInfoButton>(int(i) + 1);
    cards_[i]->name("Progression " + std::to_string(i + 1));
    cards_[i]->addEventListener(BaseButton::CLICK, {this, [this, i] { choose(i); }});
  }
}

void InformationPopup::addChildren() {
  CommonPopup::addChildren();
  _item->addChild(message_);
  for (const auto& card : cards_) _item->addChild(card);
}

void InformationPopup::layout() {
  CommonPopup::layout();
  centreOnFrame(*message_);
  message_->y(_bg->y() + 72);
  double y = message_->y() + message_->height() + 28;
  for (const auto& card : cards_) {
    centreOnFrame(*card);
    card->y(y);
    y += card->height() + 24;
  }
  _item->pivotY((_bg->y() + _bg->height()) / 2);
}

void InformationPopup::data(Params value) {
  CommonPopup::data(std::move(value));
  if (!_data) return;
  cards_[0]->userData(_data.get<Value>("userinfo1"));
  cards_[1]->userData(_data.get<Value>("userinfo2"));
}

void InformationPopup::choose(std::size_t card) {
  hide();
  _data.get<OnChoice>("callback")(cards_[card]->userData(), cards_[1 - card]->userData());
}

// The pictures are needed once in a player's life.
void InformationPopup::onHideCompleteHandler() {
  CommonPopup::onHideCompleteHandler();
  Game::unloadTextures({TEXTURES});
  sendNotification(RemoveViewInstanceNote(NAME, RemoveViewInstanceNote::TYPE_POPUP));
}

}  // namespace quorbel
