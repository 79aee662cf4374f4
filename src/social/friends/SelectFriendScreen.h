#pragma once

#include "social/friends/FreeArmchair.h"
#include "social/friends/FriendsList.h"
#include "social/friends/GroupPortrait.h"
#include "ui/BusyIndicator.h"
#include "ui/RegistationScreen.h"
#include "ui/buttons/LabelTextureButton.h"
#include "ui/layout/Message.h"
#include "ui/motion/PopIn.h"

namespace quorbel {

struct ServiceFBNote;

// The player challenges one of his friends, or invites others to the game.
class SelectFriendScreen : public RegistationScreen {
 public:
  static constexpr const char* NAME = "SelectFriendScreen";
  SelectFriendScreen() : RegistationScreen("label_selectFriendPvp") {}
  void appear() override;
  void veil(bool v) override;

 protected:
  void build() override;
  void fill(Column& content) override;
  void onAppearCompleteHandler() override;
  void onHideCompleteHandler() override;
  void onBackClick() override;  // to the choice of a duel

 private:
  void expectFriends();
  void standAgain();
  void makeList();
  void load();
  void onLogin(const ServiceFBNote& note);
  void onFriends();
  void showNobody(bool justLoaded);  // the last one was removed, or there are none
  void showFriends(bool justLoaded);
  void invite();
  void welcome();                            // who has no friends here
  void fillRoom(double top, double bottom);  // with the friends themselves, where the list leaves some
  TweenPtr fade(DisplayObject& part, double from, double to);
  void giveWay();     // the portrait to the free armchair, when nobody is left
  void followRows();  // the portrait opens upwards while they close the place of a removed one
  void clear();

  SpritePtr body_;
  std::shared_ptr<FriendsList> list_;  // as long as the screen is shown
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<LabelTextureButton> invite_;
  std::shared_ptr<PopIn> popIn_;
  std::shared_ptr<Message> nobody_;  // stands in for the list
  std::shared_ptr<FreeArmchair> armchairs_;
  std::shared_ptr<GroupPortrait> portrait_;
  bool comesBack_ = false;  // the player went on from here
  double scrolled_ = 0;     // so far, when he went
};

}  // namespace quorbel
