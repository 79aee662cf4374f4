#pragma once

#include "player/RemoteUserInfo.h"
#include "social/friends/DressingRoom.h"
#include "ui/RegistationScreen.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// The screen that shows a friend in his dressing room. Its parameter DATA holds the friend as REMOTE_USER.
class FriendsProfile : public RegistationScreen {
 public:
  static constexpr const char* NAME = "FriendsProfile";
  static constexpr Param<PlayerRef> REMOTE_USER{"remoteUser"};
  FriendsProfile() : RegistationScreen("label_profil") {}
  void appear() override;

 protected:
  void fill(Column& content) override;
  void onNext() override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;

 private:
  std::shared_ptr<DressingRoom> room_;
  std::shared_ptr<PopIn> popIn_;
};

}  // namespace quorbel
