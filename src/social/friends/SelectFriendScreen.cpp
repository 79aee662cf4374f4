#include "social/friends/SelectFriendScreen.h"

#include <algorithm>

#include "core/Config.h"
#include "core/Constants.h"
#include "core/MapParams.h"
#include "core/NavigationNotes.h"
#include "core/TextsEnum.h"
#include "server/login/ServiceFBNote.h"
#include "social/Friends.h"
#include "social/dialogs/ShowNativeFBDialogCommand.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double LIST = 572, GAP = 16, LEAST = 36;
constexpr int LIP = 6;         // the button's face is so much above the middle of its picture
constexpr double FADE = 0.25;  // seconds
}  // namespace

void SelectFriendScreen::build() {
  RegistationScreen::build();
  listen(&SelectFriendScreen::onLogin);
}

void SelectFriendScreen::fill(Column& content) {
  body_ = content.add(make<Column>(LIST, content.height()));
  busy_ = make<BusyIndicator>();
  busy_->place(LIST / 2, body_->height() / 2 - 50);
  invite_ = make<LabelTextureButton>(textureNamed("btn_invite"), TextsEnum::INVITE_FRIENDS,
                                     styles::LEADING.font, 30, styles::LEADING.color);
  invite_->labelsetup(Value::Map{{"leftPadding", 30}, {"bottomPadding", LIP}});
  invite_->addEventListener(BaseButton::CLICK, {this, &SelectFriendScreen::invite});
  armchairs_ = make<FreeArmchair>();
  armchairs_->seats().addEventListener(BaseButton::CLICK, {this, &SelectFriendScreen::invite});
  nobody_ = make<Message>(styles::TEXT.sized(33), LIST - 30);
  nobody_->text(TextsEnum::NO_FRIENDS);
  portrait_ = make<GroupPortrait>();
  body_->addChildren(armchairs_, portrait_, nobody_, invite_);
  const double width = textureNamed("btn_invite")->width();  // its label reaches beyond it
  invite_->place((LIST - width) / 2, body_->height() - invite_->height());
  popIn_ = make<PopIn>();
  popIn_->add(invite_);
}

void SelectFriendScreen::appear() {
  clear();
  armchairs_->light();
  expectFriends();
  RegistationScreen::appear();
}

// As many as there were, or a list full as long as nobody knows; who had none sees the free armchairs again.
void SelectFriendScreen::expectFriends() {
  const Rectangle body = placeOf(body_);
  constexpr std::size_t MANY = 100;
  const auto& known = Friends::instance();
  const bool stands = std::exchange(comesBack_, true) && known.hasFriendsAllInfo();
  const std::size_t friends = known.hasFriendsAllInfo() ? known.friendsAll().size() : MANY;
  if (friends == 0) welcome();
  if (stands && friends > 0) standAgain();
  const double width = textureNamed("btn_invite")->width(), below = body.y + invite_->y() - GAP;
  std::vector<Rectangle> places{
      {body.x + invite_->x(), body.y + invite_->y(), width, double(invite_->height())}};
  for (std::size_t i = 0; i < friends && !list_; ++i) {
    const double y = body.y + double(i) * (FriendsList::ROW + FriendsList::BETWEEN);
    if (y >= below) break;
    places.push_back({body.x, y, LIST, std::min<double>(FriendsList::ROW, below - y)});
  }
  holdPlaces(places);
}

// As it was left, for who comes back from a friend. It can be used once it has been loaded anew.
void SelectFriendScreen::standAgain() {
  makeList();
  list_->showKnown();
  list_->verticalScrollPosition(scrolled_);
  list_->touchable(false);
  body_->addChildAt(list_, 1);
  portrait_->alpha(1);
  fillRoom(list_->rowsHeight(), invite_->y());
}

void SelectFriendScreen::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  load();
}

void SelectFriendScreen::load() {
  constexpr double PATIENCE = 0.5;  // seconds; a quick answer isn't worth a sign over the list
  body_->addChild(busy_);
  clock()->removeTweens(busy_.get());
  busy_->alpha(1);
  if (list_) fade(*busy_, 0, 1)->delay(PATIENCE);
  if (!list_) makeList();
  list_->updateFriends();
}

void SelectFriendScreen::makeList() {
  list_ = make<FriendsList>();
  list_->width(LIST);
  list_->height(body_->height() - invite_->height() - GAP);
  list_->addEventListener(FriendsList::FRIENDS_UPDATED_EVENT, {this, &SelectFriendScreen::onFriends});
}

void SelectFriendScreen::onFriends() {
  const bool justLoaded = busy_->parent();  // else somebody was removed
  if (Friends::instance().friendsAll().empty())
    showNobody(justLoaded);
  else
    showFriends(justLoaded);
  if (!justLoaded) return;
  busy_->removeFromParent();
  list_->touchable(true);
  invite_->touchable(true);
  popIn_->start();
}

void SelectFriendScreen::showNobody(bool justLoaded) {
  const bool stood = armchairs_->visible();
  list_->removeFromParent();
  nobody_->visible(true);
  welcome();
  armchairs_->present();
  if (!justLoaded) return giveWay();
  portrait_->visible(false);
  fade(*nobody_, 0, 1);
  if (!stood) fade(*armchairs_, 0, 1);
}

void SelectFriendScreen::showFriends(bool justLoaded) {
  const bool stood = justLoaded && list_->parent();  // as it was left
  nobody_->visible(false);
  body_->addChildAt(list_, 1);
  fillRoom(list_->rowsHeight(), invite_->y());
  if (stood) return;
  portrait_->present();
  if (!justLoaded) return followRows();
  list_->arrive();
  fade(*portrait_, 0, 1);
}

// A popup has a button of its own in nearly the same place.
void SelectFriendScreen::veil(bool v) {
  if (invite_->touchable()) fade(*invite_, invite_->alpha(), v ? 0 : 1);
}

TweenPtr SelectFriendScreen::fade(DisplayObject& part, double from, double to) {
  part.alpha(from);
  const auto fade = clock()->tween(&part, FADE);
  fade->alpha(to);
  return fade;
}

void SelectFriendScreen::followRows() {
  const double top = portrait_->y(), foot = top + portrait_->height();
  const auto open = [this, foot](double y) {
    portrait_->y(y);
    portrait_->tall(foot - y);
  };
  open(top + FriendsList::ROW + FriendsList::BETWEEN);
  clock()->removeTweens(portrait_.get());
  clock()
      ->tween(portrait_.get(), ScrollableList::CLOSING, "easeOut")
      ->value([this] { return portrait_->y(); }, open, top);
}

void SelectFriendScreen::giveWay() {
  fade(*portrait_, 1, 0)->onComplete = {this, [this] { portrait_->visible(false); }};
  fade(*armchairs_, 0, 1);
  fade(*nobody_, 0, 1);
}

// The stage takes the room that advice and invitation leave.
void SelectFriendScreen::welcome() {
  const double room = invite_->y() - nobody_->height();
  armchairs_->tall(std::max(room - 2 * LEAST, FreeArmchair::LOWEST));
  const double gap = (room - armchairs_->height()) / 2;
  armchairs_->visible(true);
  armchairs_->place((LIST - armchairs_->width()) / 2, 0);
  nobody_->place((LIST - nobody_->width()) / 2, armchairs_->height() + gap);
}

// A few friends leave as much of the sheet empty as none.
void SelectFriendScreen::fillRoom(double top, double bottom) {
  const double spare = bottom - top - 2 * GAP;
  armchairs_->visible(false);
  portrait_->place((LIST - portrait_->width()) / 2, top + GAP);
  portrait_->visible(spare >= GroupPortrait::LOWEST &&
                     portrait_->gather(Friends::instance().friendsAll(), spare));
}

void SelectFriendScreen::invite() {
  const auto onInvited = [](const Value& result) {
    ShowNativeFBDialogCommand::offerLogin(result, TextsEnum::FB_LOGIN_FAIL);
  };
  runCommand<ShowNativeFBDialogCommand>(
      FBDialogEnum::APP_INVITE,
      Value::Map{{"appLinkURL", Config::fbAppLinkURL()}, {"picture", Constants::APPLICATION_PICTURE_URL()}},
      Callback<const Value&>{this, onInvited});
}

// He may have done so from here, and more of his friends are known now.
void SelectFriendScreen::onLogin(const ServiceFBNote& note) {
  if (!list_ || !note.inited) return;
  clear();
  load();
}

void SelectFriendScreen::clear() {
  popIn_->hold();
  invite_->touchable(false);
  nobody_->visible(false);
  armchairs_->visible(false);
  portrait_->visible(false);
  portrait_->disperse();
  busy_->removeFromParent();
  if (const auto list = std::exchange(list_, nullptr)) {
    list->removeFromParent();
    list->dispose();
  }
}

void SelectFriendScreen::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  scrolled_ = list_ ? list_->verticalScrollPosition() : 0;
  clear();
}

void SelectFriendScreen::onBackClick() {
  comesBack_ = false;
  sendNotification(ShowPreviousScreenNote({MapParams::OPEN_MULTIPLAYER_GAME(true)}));
}

}  // namespace quorbel
