#pragma once

#include "player/avatar/UserAvatarIcon.h"
#include "social/friends/FriendsList.h"
#include "ui/BusyIndicator.h"
#include "ui/RegistationScreen.h"
#include "ui/buttons/LabelTextureButton.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

// The player challenges one of his friends, or invites others to the game.
class SelectFriendScreen : public RegistationScreen {
 public:
  static constexpr const char* NAME = "SelectFriendScreen";
  SelectFriendScreen() : RegistationScreen("label_selectFriendPvp") {}
  void appear() override;

 protected:
  void fill(Column& content) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void onBackClick() override;  // to the choice of a duel

 private:
  void onFriends();
  void invite();
  std::shared_ptr<Column> nobody();
  void clear();

  SpritePtr body_;
  std::shared_ptr<FriendsList> list_;  // as long as the screen is shown
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<LabelTextureButton> invite_;
  std::shared_ptr<PopIn> popIn_;
  std::shared_ptr<Column> nobody_;  // stands in for the list: the player beside a free armchair
  std::shared_ptr<UserAvatarIcon> face_;
};

}  // namespace quorbel
