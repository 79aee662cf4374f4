#pragma once

#include "player/RemoteUserInfo.h"
#include "ui/lists/IScrollableDataVO.h"

namespace quorbel {

// An item of the friends list. A tap on it challenges the friend to a duel, unless the player's last
// challenge still waits for his answer.
class FriendDataVO : public IScrollableDataVO {
 public:
  explicit FriendDataVO(PlayerRef user);
  const PlayerRef& remoteUser() const { return user_; }
  bool canBeChallenged() const;
  bool removable() const override { return !user_->isFBFriend(); }  // the network's friends stay
  void doAction() override;
  void openProfile();
  void dispose() override {}

 private:
  PlayerRef user_;
  bool isOwed_;  // a challenge to him still waits to be sent; the server would refuse a second one
};

}  // namespace quorbel
