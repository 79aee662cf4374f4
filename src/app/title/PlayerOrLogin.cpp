#include "app/title/PlayerOrLogin.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"
#include "core/FontsEnum.h"
#include "core/Platform.h"
#include "core/TextUtils.h"
#include "device/SocialNetwork.h"
#include "play/Model.h"

namespace quorbel {

namespace {
constexpr double FADE = 0.5, WAITING = 0.5;  // seconds; alpha
constexpr double NAME_HEIGHT = 60, NAME_EDGE = 30;
}  // namespace

void PlayerOrLogin::build() {
  const double s = Platform::isIOS() ? 1 : Dimension::relativeScale();
  login_ = make<FBButton>("", 32);  // clear of the glint in its corner
  login_->width(std::floor(396 * s));
  login_->height(std::floor(92 * std::sqrt(s)));
  login_->visible(false);
  login_->addEventListener(BaseButton::CLICK, {this, [this] { dispatchEvent(LOGIN); }});
  icon_ = make<UserAvatarIcon>(false);
  player_ = make<BaseButton>(true);
  player_->addChild(icon_);
  player_->visible(false);
  player_->addEventListener(BaseButton::CLICK, {this, [this] { dispatchEvent(PROFILE); }});
  nickname_ = make<TextField>(Dimension::stageWidth(), NAME_HEIGHT, "", FontsEnum::DINAlternate_Bold, 40 * s,
                              0xFFFFFF);
  nickname_->padding(2 * NAME_EDGE, 0);
  plate_ = panel("rect_purpur2", 0, NAME_HEIGHT);
  caption_ = make<Sprite>();
  caption_->addChildren(plate_, nickname_);
  caption_->visible(false);
  prize_ = make<TitlePrize>();
  for (const DisplayPtr& part : std::initializer_list<DisplayPtr>{prize_, login_, player_, caption_})
    addChild(part);
}

void PlayerOrLogin::layout(double top, double bottom) {
  const double width = Dimension::stageWidth(), room = bottom - top;
  login_->place((width - login_->width()) / 2, (Dimension::stageHeight() - login_->height()) / 2);
  prize_->layout(top, login_->y() + (SocialNetwork::inst().isSupported() ? 0 : login_->height()));
  player_->scale(0.9 * std::min(1.0, room / (player_->height() + nickname_->boxHeight())));
  // The icon's origin is its centre.
  const double used = player_->height() + nickname_->boxHeight();
  player_->place(width / 2, top + (room - used + player_->height()) / 2);
  caption_->y(player_->y() + player_->height() / 2);
}

Rectangle PlayerOrLogin::button() const {
  return {login_->x(), login_->y(), login_->width(), login_->height()};
}

Rectangle PlayerOrLogin::nameplate() const {
  if (!player_->visible()) return {};
  return {plate_->x(), caption_->y(), plate_->width(), NAME_HEIGHT};
}

void PlayerOrLogin::refresh() {
  icon_->playerInfo(Model::player());
  nickname_->text(Model::player()->name());
  TextUtils::restrictTF(*nickname_);
  plate_->visible(!nickname_->text().empty());
  plate_->width(nickname_->textBounds().width + 2 * NAME_EDGE);
  plate_->x((nickname_->boxWidth() - plate_->width()) / 2);
  if (player_->visible()) dispatchEvent(PLAYER);
}

void PlayerOrLogin::fade(DisplayObject& object, double to, Callback<> done) {
  clock_->removeTweens(&object);
  auto tween = clock_->tween(&object, FADE);
  tween->alpha(to);
  tween->onComplete = std::move(done);
}

void PlayerOrLogin::loggedIn(bool value) {
  if (value || isAtHome()) {
    if (!login_->visible()) return showPlayer();
    return fade(*login_, 0, {this, &PlayerOrLogin::showPlayer});
  }
  player_->visible(false);
  caption_->visible(false);
  dispatchEvent(PLAYER);
  if (!login_->visible()) login_->alpha(0);
  login_->visible(SocialNetwork::inst().isSupported());
  fade(*login_, loginAlpha_);
  fade(*prize_, prize_->fits() ? 1 : 0);
}

// Where there is no network to log in at, his profile on this device is enough.
bool PlayerOrLogin::isAtHome() { return !SocialNetwork::inst().isSupported() && Model::player()->hasData(); }

void PlayerOrLogin::showPlayer() {
  login_->visible(false);
  fade(*prize_, 0);
  if (player_->visible()) return;
  refresh();
  caption_->visible(true);
  player_->visible(true);
  player_->alpha(0);
  fade(*player_, 1);
  dispatchEvent(PLAYER);
}

void PlayerOrLogin::locked(bool value) { login_->enabled(!value); }

void PlayerOrLogin::waiting(bool value) {
  loginAlpha_ = value ? WAITING : 1;
  if (login_->visible()) fade(*login_, loginAlpha_);
}

}  // namespace quorbel
