/*
 * Steers a button that adds the current opponent as a friend. A tap adds him at once if the player
 * is logged in and the friends are loaded. Otherwise the way leads through loadFriends(), after
 * the login popup if need be, to onFriends(), which adds him unless he is in the list already.
 * Late answers are compared with opponent_, since another opponent may have come by then.
 */
#include "social/results/AddFriend.h"

#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "server/Services.h"
#include "server/login/ServiceFBNote.h"
#include "social/Friends.h"
#include "social/connect/FacebookConnectPopup.h"
#include "stage/Stage.h"
#include "ui/popups/FastLoadingPopup.h"
#include "ui/popups/FastPurchaseFailPopup.h"

namespace quorbel {

namespace {
constexpr double POPUP_APPEARS = 1, FADE = 0.5;  // seconds
}  // namespace

void AddFriend::build() {
  button_ = make<TextureButton>(textureNamed("btn_add_friend"));
  button_->name("Ajouter en ami");
  const double width = button_->width(), height = button_->height();
  // Starts at the button's corner and reaches as far again to the right and down: 60 by 40 becomes
  // 120 by 80.
  button_->setHitArea({0, 0, 2 * width, 2 * height});
  button_->addEventListener(BaseButton::CLICK, {this, &AddFriend::onClick});
  listen(&AddFriend::onLogin);
  auto& friends = Friends::instance();
  friends.addEventListener(Friends::APP_FRIENDS_UPDATED, {this, &AddFriend::onFriends});
  // Counts only while the list is awaited; once add() has begun, its own callback tells how it
  // went.
  const auto onError = [this] {
    if (busy_ && !added_) onAdded(false);
  };
  friends.addEventListener(Friends::FRIENDS_ERROR, {this, onError});
}

void AddFriend::opponent(PlayerRef v) {
  opponent_ = std::move(v);
  busy_ = added_ = asksForLogin_ = false;
  button_->alpha(1);
  const bool isKnown = SocialNetwork::inst().isSupported() && opponent_ && !opponent_->userID().empty();
  auto& friends = Friends::instance();
  const bool isLoggedIn = Services::getInstance().isFBInit(), hasFriends = friends.hasFriendsAllInfo();
  // If the player is logged in but the list isn't there, the button stays hidden until onFriends()
  // can decide. If he isn't logged in it shows, as a tap then leads to the login.
  button_->visible(isKnown && (!isLoggedIn || (hasFriends && !friends.isFriend(*opponent_))));
  if (isKnown && isLoggedIn && !hasFriends) friends.updateInternal();
}

void AddFriend::onClick() {
  if (busy_ || added_) return;
  if (Services::getInstance().isFBInit())
    return Friends::instance().hasFriendsAllInfo() ? add() : loadFriends();
  asksForLogin_ = true;
  sendNotification(ShowPopupNote(FacebookConnectPopup::NAME,
                                 {FacebookConnectPopup::TEXT(TextsEnum::MULTIPLAYER_FB_LOGIN_REQUIRED)}));
}

void AddFriend::onLogin(const ServiceFBNote& note) {
  if (asksForLogin_ && opponent_ && !busy_ && !added_ && note.inited) loadFriends();
}

void AddFriend::loadFriends() {
  busy_ = true;
  sendNotification(FastLoadingPopup::note(TextsEnum::CHARGEMENT));
  const auto add = [opponent = opponent_, this] {
    if (opponent == opponent_ && !added_) Friends::instance().updateInternal();
  };
  Stage::current()->clock()->delayCall({this, add}, POPUP_APPEARS);
}

void AddFriend::onFriends() {
  if (!opponent_ || added_) return;
  const bool isFriend = Friends::instance().isFriend(*opponent_);
  // Nobody is waiting: the new list only decides whether the button is seen.
  if (!busy_) return button_->visible(!isFriend && !opponent_->userID().empty());
  if (isFriend)
    onAdded(true);
  else
    add();
}

void AddFriend::add() {
  // Set before the answer comes, so that neither a second tap nor another update of the list adds
  // him twice.
  added_ = true;
  const auto done = [opponent = opponent_, this](bool success) {
    if (opponent == opponent_) return onAdded(success);
    sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  };
  Friends::instance().addFriend(opponent_, {this, done});
}

void AddFriend::onAdded(bool success) {
  sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  busy_ = false;
  // After a failure busy_ and added_ are both false again, and the next tap may retry.
  added_ = success;
  if (!success) {
    sendNotification(
        ShowPopupNote(FastPurchaseFailPopup::NAME, {FastPopup::TEXT(TextsEnum::CONNECTION_ERROR)}));
    return;
  }
  auto fade = Stage::current()->clock()->tween(button_.get(), FADE);
  fade->alpha(0);
  fade->onComplete = {this, [this] { button_->visible(!added_); }};
}

}  // namespace quorbel
