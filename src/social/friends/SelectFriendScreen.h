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

// The screen on which the player challenges one of his friends to a duel, or invites people to the game.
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
  void onBackClick() override;  // leads back to the map, with the choice of a duel open

 private:
  void expectFriends();  // shows pale shapes in the rows' places until the friends are loaded
  void standAgain();     // shows the list as the player left it
  void makeList();
  void load();
  void onLogin(const ServiceFBNote& note);
  void onFriends();
  void showNobody(bool justLoaded);  // there are no friends, or the last one was removed
  void showFriends(bool justLoaded);
  void invite();
  void welcome();                            // lays out what a player without friends sees
  void fillRoom(double top, double bottom);  // shows the portrait there if it fits
  TweenPtr fade(DisplayObject& part, double from, double to);
  void giveWay();     // replaces the portrait by the free armchair when the list is empty
  void followRows();  // the portrait grows upwards while the rows close up after a removal
  void clear();

  SpritePtr body_;
  std::shared_ptr<FriendsList> list_;  // null while the screen isn't shown
  std::shared_ptr<BusyIndicator> busy_;
  std::shared_ptr<LabelTextureButton> invite_;
  std::shared_ptr<PopIn> popIn_;
  std::shared_ptr<Message> nobody_;  // says that there are no friends
  std::shared_ptr<FreeArmchair> armchairs_;
  std::shared_ptr<GroupPortrait> portrait_;
  bool comesBack_ = false;  // the player last left this screen for a friend's profile or a duel
  double scrolled_ = 0;     // how far the list was scrolled when he left
};

}  // namespace quorbel
