#include "social/entry/SelectMultiplayerTypePopup.h"

#include "core/Constants.h"
#include "core/GameTypeEnum.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "server/Services.h"
#include "shop/adverts/AdManager.h"
#include "social/MultiplayerManager.h"
#include "social/connect/FacebookConnectPopup.h"
#include "social/entry/GameSearchPopup.h"
#include "social/friends/SelectFriendScreen.h"
#include "stage/LastTap.h"
#include "ui/CostView.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

namespace {
constexpr double LARGE = 1.07;  // what there is to choose from
constexpr double APART = 24;
constexpr double CORNER = 34;  // between the cost and the edges

void addCost(BaseButton& way) {
  const auto cost = make<CostView>();
  cost->text(Constants::getGameConst(GameConst::PARAM_COST_DEFY_FRIEND).text());
  cost->touchable(false);
  const Rectangle box = way.ownBounds();
  cost->place(box.right() - CORNER - cost->width(), box.bottom() - CORNER - cost->height());
  way.addChild(cost);
  LastTap::inst().costs(way);
}

}  // namespace

SelectMultiplayerTypePopup::SelectMultiplayerTypePopup()
    : FramedPopup("header",
                  {Constants::POPUP_BIG_SIZE.x, SocialNetwork::inst().isSupported() ? 780.0 : 450}) {}

void SelectMultiplayerTypePopup::fill(Column& content) {
  const auto way = [this](const char* texture, const char* label, int type) {
    auto made = make<TextureButton>(textureNamed(texture));
    made->name(label);
    made->scale(LARGE);
    made->addEventListener(BaseButton::CLICK, {this, [this, type] { choose(type); }});
    return made;
  };
  const auto offer = [this](const auto& part) {
    addCost(*part);
    popIn_->add(part);
  };
  if (SocialNetwork::inst().isSupported()) offer(content.add(way("btn_friends", "Un ami", FRIENDS)));
  offer(content.add(way("btn_random", "Au hasard", RANDOM), APART));
}

void SelectMultiplayerTypePopup::appear() {
  choice_ = NONE;
  popIn_->hold();
  FramedPopup::appear();
  popIn_->start();
}

void SelectMultiplayerTypePopup::onAppearCompleteHandler() {
  FramedPopup::onAppearCompleteHandler();
  AdManager::instance().fetchAd(AdManager::AD_MULTIPLAYER);  // the one before the duel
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
  if (Services::getInstance().isFBInit()) return sendNotification(ShowScreenNote(SelectFriendScreen::NAME));
  sendNotification(ShowPopupNote(FacebookConnectPopup::NAME,
                                 {FacebookConnectPopup::TEXT(TextsEnum::MULTIPLAYER_FB_LOGIN_REQUIRED)}));
}

}  // namespace quorbel
