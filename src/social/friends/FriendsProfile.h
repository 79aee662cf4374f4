#pragma once

#include "social/friends/DressingRoom.h"
#include "ui/RegistationScreen.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// A friend in his dressing-room. `data` holds him as `remoteUser`.
class FriendsProfile : public RegistationScreen {
 public:
  static constexpr const char* NAME = "FriendsProfile";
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
