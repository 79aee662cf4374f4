#pragma once

#include "player/RemoteUserInfo.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

// Makes the opponent a friend. Not there for who is one already; who isn't logged in to the social network is
// asked to, and that adds the opponent too.
class AddFriendButton : public TextureButton {
 public:
  AddFriendButton() : TextureButton(textureNamed("btn_add_friend")) {}
  void opponent(std::shared_ptr<RemoteUserInfo> v);  // nobody: answers that still come mean nothing
  bool isBusy() const { return busy_; }              // the player waits for the list of friends

 protected:
  void build() override;

 private:
  void onClick();
  void onLogin(const Notification& note);
  void onFriends();
  void loadFriends();
  void add();
  void onAdded(bool success);

  const std::shared_ptr<Core> notes_ = make<Core>();
  std::shared_ptr<RemoteUserInfo> opponent_;
  bool busy_ = false, added_ = false, asksForLogin_ = false;
};

}  // namespace quorbel
