#pragma once

#include "core/MainPopups.h"
#include "social/connect/CommonFBPopup.h"
#include "social/connect/friendsWith.h"

namespace quorbel {

// Tells a player without credits that his friends can help. The button leads to the friends or, if the player
// isn't logged in to the social network, to the login.
class InviteFriendPopup : public CommonFBPopup {
 public:
  static constexpr const char* NAME = MainPopups::INVITE_FRIENDS;
  InviteFriendPopup() : CommonFBPopup("popup_bg_small", "label_demander_a_des_amis", "cross_blue") {}
  std::string name() const override { return NAME; }

 protected:
  void fill(Column& content) override;
  DisplayPtr friends() const override { return friendsWith(picture("icon_requestMode", 1.2), {1.05, 0.25}); }
  void onButtonClick() override;

 private:
  void onAsked();  // the popup with the friends has closed
};

}  // namespace quorbel
