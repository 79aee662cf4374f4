#pragma once

#include "core/Core.h"
#include "player/RemoteUserInfo.h"
#include "ui/buttons/TextureButton.h"

namespace quorbel {

struct ServiceFBNote;

// A button that makes the opponent a friend. It isn't there for who is one already. A player who isn't logged
// in to the social network is asked to log in, which adds the opponent too.
class AddFriend : public Core {
 public:
  const std::shared_ptr<TextureButton>& button() const { return button_; }
  void opponent(PlayerRef v);            // null: answers that still come are ignored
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
  bool added_ = false;  // or being added
  bool asksForLogin_ = false;
};

}  // namespace quorbel
