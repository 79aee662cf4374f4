#include "social/friends/SelectFriendScreen.h"

#include "core/Config.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "player/UserInfo.h"
#include "social/Friends.h"
#include "social/dialogs/ShowNativeFBDialogCommand.h"
#include "ui/layout/Parts.h"
#include "ui/lists/CutEdge.h"

namespace quorbel {

namespace {
constexpr double LIST = 572, GAP = 16;
constexpr double ABOVE = 20, BELOW = 30;                      // the invitation of who is alone
constexpr double FACE = 0.47, ARMCHAIRS = 1.15, FADE = 0.25;  // sizes, seconds
constexpr Point FACE_AT{133, 112};                            // on the picture of the two armchairs
}  // namespace

void SelectFriendScreen::fill(Column& content) {
  body_ = content.add(make<Column>(LIST, content.height()));
  busy_ = make<BusyIndicator>();
  busy_->place(LIST / 2, body_->height() / 2 - 50);
  invite_ = make<LabelTextureButton>(textureNamed("btn_invite"), TextsEnum::INVITE_FRIENDS,
                                     styles::LEADING.font, 30, styles::LEADING.color);
  invite_->labelsetup(Value::Map{{"leftPadding", 30}});
  invite_->addEventListener(BaseButton::CLICK, {this, &SelectFriendScreen::invite});
  nobody_ = nobody();
  body_->addChildren(nobody_, invite_);
  invite_->x((LIST - textureNamed("btn_invite")->width()) / 2);  // its label reaches beyond it
  popIn_ = make<PopIn>();
  popIn_->add(invite_);
}

std::shared_ptr<Column> SelectFriendScreen::nobody() {
  const double top = ABOVE + invite_->height() + BELOW;
  auto made = make<Column>(LIST, body_->height() - top);
  made->y(top);
  made->add(paragraph(TextsEnum::NO_FRIENDS, styles::CAPTION, LIST));
  made->spring();
  auto armchairs = make<Sprite>();
  face_ = make<UserAvatarIcon>(false);
  face_->scale(FACE);
  face_->place(FACE_AT.x, FACE_AT.y);
  armchairs->addChildren(picture("no_friends"), face_);
  armchairs->scale(ARMCHAIRS);
  made->add(armchairs);
  made->spring();
  made->arrange();
  return made;
}

void SelectFriendScreen::appear() {
  clear();
  face_->playerInfo(UserInfo::instance());
  RegistationScreen::appear();
}

void SelectFriendScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  body_->addChild(busy_);
  list_ = make<FriendsList>();
  list_->width(LIST);
  list_->height(body_->height() - invite_->height() - GAP);
  CutEdge::soften(*list_, LIST, list_->height());
  list_->addEventListener(FriendsList::FRIENDS_UPDATED_EVENT, {this, &SelectFriendScreen::onFriends});
  list_->updateFriends();
}

void SelectFriendScreen::onFriends() {
  const bool alone = Friends::instance().friendsAll().empty();
  nobody_->visible(alone);
  alone ? list_->removeFromParent() : body_->addChildAt(list_, 0);
  invite_->y(alone ? ABOVE : body_->height() - invite_->height());
  if (!busy_->parent()) return;  // somebody was removed
  DisplayObject* shown = alone ? static_cast<DisplayObject*>(nobody_.get()) : list_.get();
  shown->alpha(0);
  const auto fade = make<Tween>(shown, FADE);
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
