#include "social/friends/FriendsProfile.h"

#include "player/RemoteUserInfo.h"
#include "social/friendName.h"

namespace quorbel {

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
  if (const auto user = data_.get(REMOTE_USER))
    room_->receive(friendName(user->name(), 45), user->avatarStr());
  RegistationScreen::onNext();
}

void FriendsProfile::onAppearCompleteHandler() {
  RegistationScreen::onAppearCompleteHandler();
  popIn_->start();
  room_->present();
}

void FriendsProfile::onHideCompleteHandler() {
  RegistationScreen::onHideCompleteHandler();
  data_ = {};
  room_->leave();
}

}  // namespace quorbel
