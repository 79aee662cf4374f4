#pragma once

#include "core/Core.h"
#include "player/RemoteUserInfo.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

struct ServiceFBNote;

// The button that makes the opponent a friend in the game. It is hidden if he already is one. A player who
// isn't logged in to the social network is first asked to log in; then the opponent is added.
class AddFriend : public Core {
 public:
  const std::shared_ptr<TextureButton>& button() const { return button_; }
  void opponent(PlayerRef v);            // null: hides the button and ignores answers that still come
  bool isBusy() const { return busy_; }  // the player waits for the list of friends

 protected:
  void build() override;

 private:
  void onClick();
  void onLogin(const ServiceFBNote& note);
  void onFriends();
  void loadFriends();
  void add();
  void onAdded(bool success);

  std::shared_ptr<TextureButton> button_;
  PlayerRef opponent_;
  bool busy_ = false;
  bool added_ = false;  // the opponent has been added, or is being added
  bool asksForLogin_ = false;
};

}  // namespace quorbel
