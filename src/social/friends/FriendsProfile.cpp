#include "social/friends/FriendsProfile.h"

#include <algorithm>

#include "core/Constants.h"
#include "core/TextUtils.h"
#include "player/RemoteUserInfo.h"
#include "player/avatar/AvatarPool.h"

namespace quorbel {

namespace {
constexpr double GREETS = 1.8;  // seconds
}

void FriendsProfile::fill(Column& content) {
  room_ = content.add(make<DressingRoom>(content.height()));
  popIn_ = make<PopIn>();
  popIn_->add(room_->plate());
}

void FriendsProfile::appear() {
  room_->light();
  popIn_->hold();
  RegistationScreen::appear();
}

// Whom it shows is known from now on.
void FriendsProfile::onNext() {
  if (const auto user = data_.get<PlayerRef>("remoteUser")) {
    room_->name(TextUtils::readable(user->name(), 45));
    room_->face().setAvatarStr(user->avatarStr());
    const auto preset = std::ranges::find(Constants::AVATARS, user->avatarStr());
    room_->face().color(AvatarPool::getColor(int(preset - Constants::AVATARS.begin())));
  }
  RegistationScreen::onNext();
}

void FriendsProfile::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  popIn_->start();
  room_->present();
  if (!room_->face().avatarStr().starts_with(Constants::AVATAR_MODEL_VERSION)) return;
  room_->face().mood(Mood::Triumphant);
  greeting_ = clock()->delayCall({this, &FriendsProfile::settle}, GREETS);
}

void FriendsProfile::settle() {
  if (const auto greeting = std::exchange(greeting_, nullptr)) {
    greeting->cancel();
    room_->face().mood(Mood::Own);
  }
}

void FriendsProfile::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  settle();
  data_ = {};
  room_->name("");
  room_->face().reset();
}

}  // namespace quorbel
