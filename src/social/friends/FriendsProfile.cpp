#include "social/friends/FriendsProfile.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/TextUtils.h"
#include "player/RemoteUserInfo.h"
#include "player/avatar/AvatarPool.h"
#include "ui/layout/Parts.h"

namespace quorbel {

namespace {
constexpr double AVATAR = 0.65, SCENE = 1.2, INDENT = 20, FIELD = 70;
}

void FriendsProfile::fill(Column& content) {
  avatar_ = make<UserAvatarIcon>(false);
  avatar_->scale(AVATAR * SCENE);
  scene_ = content.add(make<AvatarScene>(avatar_, SCENE));
  const auto caption = words("PSEUDO", styles::CAPTION, WIDTH - 2 * INDENT, 40);
  name_ = words("", styles::TITLE.sized(54), WIDTH - 2 * INDENT, FIELD);
  for (const auto& text : {caption, name_}) text->hAlign(Align::Left);
  popIn_ = make<PopIn>();
  popIn_->add(content.add(caption, 40));
  popIn_->add(content.add(name_));
}

void FriendsProfile::appear() {
  scene_->light();
  popIn_->hold();
  RegistationScreen::appear();
}

// Whom it shows is known from now on.
void FriendsProfile::onNext() {
  if (const auto user = data_.get<PlayerRef>("remoteUser")) {
    name_->text(TextUtils::readable(user->name(), 45));
    avatar_->setAvatarStr(user->avatarStr());
    const auto preset = std::ranges::find(Constants::AVATARS, user->avatarStr());
    avatar_->color(AvatarPool::getColor(int(preset - Constants::AVATARS.begin())));
  }
  RegistationScreen::onNext();
}

void FriendsProfile::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  popIn_->start();
}

void FriendsProfile::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  data_ = {};
  name_->text("");
  avatar_->reset();
}

}  // namespace quorbel
