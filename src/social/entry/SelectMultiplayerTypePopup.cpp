#include "social/entry/SelectMultiplayerTypePopup.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "notes/GameTypeEnum.h"
#include "server/Services.h"
#include "social/MultiplayerManager.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/entry/GameSearchPopup.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

void SelectMultiplayerTypePopup::fill(Column& content) {
  const auto way = [this](const char* texture, const char* label, int type) {
    auto made = make<TextureButton>(textureNamed(texture));
    made->name(label);
    made->addEventListener(BaseButton::CLICK, {this, [this, type] { choose(type); }});
    return made;
  };
  const auto header = content.add(picture("header"));
  const auto friends = content.add(way("btn_friends", "Un ami", FRIENDS), 10);
  const auto random = content.add(way("btn_random", "Au hasard", RANDOM), 14);
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{random, friends, header}) popIn_->add(part);
}

void SelectMultiplayerTypePopup::appear() {
  choice_ = NONE;
  popIn_->hold();
  FramedPopup::appear();
  popIn_->start();
}

void SelectMultiplayerTypePopup::onAppearCompleteHandler() {
  FramedPopup::onAppearCompleteHandler();
  prepareAdvert();
}

void SelectMultiplayerTypePopup::choose(int type) {
  choice_ = type;
  hide();
}

void SelectMultiplayerTypePopup::onHideCompleteHandler() {
  FramedPopup::onHideCompleteHandler();
  const int choice = std::exchange(choice_, NONE);
  // An attack that the server has found counts, played or not: it finds none for who can't pay.
  if (choice == RANDOM && MultiplayerManager::isEnergyEnough(GameTypeEnum::DEFI_ATTACK))
    sendNotification(ShowPopupNote(GameSearchPopup::NAME));
  if (choice != FRIENDS) return;
  if (Services::getInstance().isFBInit()) return sendNotification(ShowScreenNote("SelectFriendScreen"));
  sendNotification(ShowPopupNote(FacebookConnectPopup::NAME,
                                 {{"text", std::string(TextsEnum::MULTIPLAYER_FB_LOGIN_REQUIRED)}}));
}

}  // namespace quorbel
