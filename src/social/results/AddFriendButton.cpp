/*
 * A button that adds the opponent it was given as a friend. Three flags hold its state:
 * asksForLogin_ marks a login that it asked for, busy_ a wait for the friends, added_ a request
 * that is sent or granted. opponent() clears them for each new opponent. A tap leads through the
 * login and the loading of friends, where needed, to add() and onAdded(); callbacks that belong to
 * an earlier opponent leave the flags alone.
 */
#include "social/results/AddFriendButton.h"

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

Params saying(const char* text) { return {{"text", std::string(text)}}; }

}  // namespace

void AddFriendButton::build() {
  TextureButton::build();
  name("Ajouter en ami");
  const double width = _btnView->width(), height = _btnView->height();
  // Centred on the picture: 80 by 40 gets an area of 160 by 80 that starts at -40, -20, a margin
  // of half the size on each side.
  setHitArea({-width / 2, -height / 2, 2 * width, 2 * height});
  addEventListener(CLICK, {this, &AddFriendButton::onClick});
  notes_->addListener(ServiceFBNote::NAME, {this, &AddFriendButton::onLogin});
  Friends::instance().addEventListener(Friends::APP_FRIENDS_UPDATED, {this, &AddFriendButton::onFriends});
  Friends::instance().addEventListener(Friends::FRIENDS_ERROR, {this, [this] {
                                                                  if (busy_ && !added_) onAdded(false);
                                                                }});
}

void AddFriendButton::opponent(std::shared_ptr<RemoteUserInfo> v) {
  opponent_ = std::move(v);
  busy_ = added_ = asksForLogin_ = false;
  alpha(1);
  visible(opponent_ && !opponent_->userID().empty());
  // A player who isn't logged in keeps the button, since a tap on it opens the login.
  if (!visible() || !Services::getInstance().isFBInit()) return;
  auto& friends = Friends::instance();
  visible(friends.hasFriendsAllInfo() && !friends.isFriend(*opponent_));
  // The answer arrives in onFriends(), which shows the button again if the opponent is no friend.
  if (!friends.hasFriendsAllInfo()) friends.updateInternal();
}

void AddFriendButton::onClick() {
  if (busy_ || added_) return;
  if (Services::getInstance().isFBInit()) return Friends::instance().hasFriendsAllInfo() ? add() : loadFriends();
  asksForLogin_ = true;
  notes_->sendNotification(
      ShowPopupNote(FacebookConnectPopup::NAME, saying(TextsEnum::MULTIPLAYER_FB_LOGIN_REQUIRED)));
}

void AddFriendButton::onLogin(const Notification& note) {
  // A login that began elsewhere changes nothing here: asksForLogin_ is set only by a tap on this
  // button.
  if (asksForLogin_ && opponent_ && !busy_ && !added_ && note.as<ServiceFBNote>().inited) loadFriends();
}

void AddFriendButton::loadFriends() {
  // From now on onFriends() takes the next list as the answer to this tap and acts on it, instead
  // of just showing or hiding the button.
  busy_ = true;
  notes_->sendNotification(ShowPopupNote(FastLoadingPopup::NAME, saying(TextsEnum::CHARGEMENT)));
  Stage::current()->clock()->delayCall(
      {this, [opponent = opponent_, this] {
         if (opponent == opponent_ && !added_) Friends::instance().updateInternal();
       }},
      POPUP_APPEARS);
}

void AddFriendButton::onFriends() {
  if (!opponent_ || added_) return;
  const bool isFriend = Friends::instance().isFriend(*opponent_);
  if (!busy_) return visible(!isFriend && !opponent_->userID().empty());
  isFriend ? onAdded(true) : add();
}

void AddFriendButton::add() {
  added_ = true;
  const auto done = [opponent = opponent_, this](bool success) {
    if (opponent == opponent_) return onAdded(success);
    // The opponent has changed: only the loading popup is taken down, as the flags now belong to
    // the new one.
    notes_->sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  };
  Friends::instance().addFriend(opponent_, {this, done});
}

void AddFriendButton::onAdded(bool success) {
  notes_->sendNotification(HidePopupNote(FastLoadingPopup::NAME));
  busy_ = false;
  added_ = success;
  if (!success) {
    notes_->sendNotification(
        ShowPopupNote(FastPurchaseFailPopup::NAME, saying(TextsEnum::CONNECTION_ERROR)));
    return;
  }
  auto fade = make<Tween>(this, FADE);
  fade->alpha(0);
  fade->onComplete = {this, [this] { visible(!added_); }};
  Stage::current()->clock()->add(fade);
}

}  // namespace quorbel
