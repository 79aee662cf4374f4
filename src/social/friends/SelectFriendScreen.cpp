#include "social/friends/SelectFriendScreen.h"

#include "core/Config.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "social/Friends.h"
#include "social/dialogs/ShowNativeFBDialogCommand.h"
#include "ui/layout/Parts.h"
#include "ui/lists/CutEdge.h"

namespace quorbel {

namespace {
constexpr double LIST = 572, ABOVE = 40, GAP = 16;  // width, and room above the invitation of who is alone
constexpr double FADE = 0.25;                       // seconds
}  // namespace

void SelectFriendScreen::fill(Column& content) {
  body_ = content.add(make<Column>(LIST, content.height()));
  busy_ = make<BusyIndicator>();
  busy_->place(LIST / 2, body_->height() / 2 - 50);
  nobody_ = paragraph(TextsEnum::NO_FRIENDS, styles::CAPTION, LIST);
  invite_ = make<LabelTextureButton>(textureNamed("btn_invite"), TextsEnum::INVITE_FRIENDS, "Inter-Bold", 30);
  invite_->labelsetup(Value::Map{{"leftPadding", 14}});
  invite_->addEventListener(BaseButton::CLICK, {this, &SelectFriendScreen::invite});
  body_->addChildren(nobody_, invite_);
  nobody_->x((LIST - nobody_->width()) / 2);
  invite_->x((LIST - textureNamed("btn_invite")->width()) / 2);  // its label reaches beyond it
  popIn_ = make<PopIn>();
  popIn_->add(invite_);
}

void SelectFriendScreen::appear() {
  clear();
  RegistationScreen::appear();
}

void SelectFriendScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  body_->addChild(busy_);
  list_ = make<FriendsList>();
  list_->width(LIST);
  list_->height(body_->height() - invite_->height() - GAP);
  list_->addChild(make<CutEdge>(LIST, list_->height(), [list = list_.get()] { return list->below(); }));
  list_->addEventListener(FriendsList::FRIENDS_UPDATED_EVENT, {this, &SelectFriendScreen::onFriends});
  list_->updateFriends();
}

void SelectFriendScreen::onFriends() {
  const bool alone = Friends::instance().friendsAll().empty();
  nobody_->visible(alone);
  alone ? list_->removeFromParent() : body_->addChildAt(list_, 0);
  invite_->y(alone ? ABOVE : body_->height() - invite_->height());
  nobody_->y(invite_->y() + invite_->height() + ABOVE);
  if (!busy_->parent()) return;  // somebody was removed
  list_->alpha(0);
  const auto fade = make<Tween>(list_.get(), FADE);
  fade->alpha(1);
  clock()->add(fade);
  busy_->removeFromParent();
  invite_->touchable(true);
  popIn_->start();
}

void SelectFriendScreen::invite() {
  runCommand<ShowNativeFBDialogCommand>(ShowNativeFBDialogCommand::Bag{
      FBDialogEnum::APP_INVITE,
      Value::Map{{"appLinkURL", Config::fbAppLinkURL()}, {"picture", Constants::APPLICATION_PICTURE_URL()}},
      {this, [](const Value& result) {
         ShowNativeFBDialogCommand::offerLogin(result, TextsEnum::FB_LOGIN_FAIL);
       }}});
}

void SelectFriendScreen::clear() {
  popIn_->hold();
  invite_->touchable(false);
  nobody_->visible(false);
  busy_->removeFromParent();
  if (const auto list = std::exchange(list_, nullptr)) {
    list->removeFromParent();
    list->dispose();
  }
}

void SelectFriendScreen::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  clear();
}

void SelectFriendScreen::onBackClick() {
  sendNotification(ShowPreviousScreenNote({{"openMultiplayerGame", true}}));
}

}  // namespace quorbel
