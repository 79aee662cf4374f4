#pragma once

#include "player/avatar/AvatarScene.h"
#include "player/avatar/UserAvatarIcon.h"
#include "stage/TextField.h"
#include "ui/RegistationScreen.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A friend's face and name. `data` holds him as `remoteUser`.
class FriendsProfile : public RegistationScreen {
 public:
  static constexpr const char* NAME = "FriendsProfile";
  FriendsProfile() : RegistationScreen("label_profil") {}
  void appear() override;

 protected:
  void fill(Column& content) override;
  bool isShort() const override { return true; }
  void onNext() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  std::shared_ptr<AvatarScene> scene_;
  std::shared_ptr<UserAvatarIcon> avatar_;
  TextFieldPtr name_;
  std::shared_ptr<PopIn> popIn_;
};

}  // namespace quorbel
