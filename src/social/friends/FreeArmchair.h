#pragma once

#include "player/UserInfo.h"
#include "player/avatar/UserAvatarIcon.h"

namespace quorbel {

// On a stage the player in an armchair, beside one that is free for a friend.
class FreeArmchair : public Sprite {
 public:
  static constexpr const char* PICTURE = "no_friends";
  void welcome() { face_->playerInfo(UserInfo::instance()); }  // with the face of today

 protected:
  void build() override {
    face_ = make<UserAvatarIcon>(false);
    face_->scale(0.53);
    face_->place(157, 150);
    addChildren(picture(PICTURE), face_);
    touchable(false);
  }

 private:
  std::shared_ptr<UserAvatarIcon> face_;
};

}  // namespace quorbel
