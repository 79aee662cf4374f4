#pragma once

#include "player/RemoteUserInfo.h"
#include "ui/lists/IScrollableDataVO.h"

namespace quorbel {

// A friend of the game in the list: a tap challenges him, unless a challenge still waits for his answer.
class FriendDataVO : public IScrollableDataVO {
 public:
  explicit FriendDataVO(PlayerRef user);
  const PlayerRef& remoteUser() const { return user_; }
  bool canBeChallenged() const;
  bool removable() const override { return !user_->isFBFriend(); }  // those belong to the social network
  void doAction() override;
  void openProfile();
  void dispose() override {}

 private:
  PlayerRef user_;
  bool isOwed_;  // a challenge that the server doesn't know of yet: it would refuse a second one
};

}  // namespace quorbel
