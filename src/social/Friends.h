#pragma once

#include <vector>

#include "device/Timer.h"
#include "device/Value.h"
#include "player/RemoteUserInfo.h"

namespace quorbel {

// The player's friends: one list of friends in the game, which the server keeps, and one of friends in the
// social network. Each load ends with an event, even when it fails. After a failure the old lists stay,
// unless they are those of another player.
class Friends : public EventDispatcher {
 public:
  static constexpr const char *NO_FB_LOGIN = "NO_FB_LOGIN", *FRIENDS_ERROR = "FRIENDS_ERROR",
                              *APP_FRIENDS_UPDATED = "APP_FRIENDS_UPDATED",
                              *FB_FRIENDS_UPDATED = "FB_FRIENDS_UPDATED";
  static Friends& instance();

  void update();          // loads the friends in the social network
  void updateInternal();  // loads the friends in the game
  const std::vector<PlayerRef>& friendsFB() const { return friendsFB_; }
  const std::vector<PlayerRef>& friendsAll() const { return friendsAll_; }  // in the game, sorted by name
  // Whether the server has answered this player's request for his friends in the game.
  bool hasFriendsAllInfo() const;

  // These are about friends in the game. The callback gets true if the server agrees.
  bool isFriend(const RemoteUserInfo& user) const;
  bool isFriendByID(const std::string& userID) const;
  void addFriend(const PlayerRef& user, Callback<bool> callback);
  void removeFriend(const std::string& userID);

 protected:
  void build() override;

 private:
  void onSocialFriends(const Value& answer);
  void onGameFriends(const Value& reply, const std::string& asker);

  std::vector<PlayerRef> friendsFB_, friendsAll_;
  bool hasFriendsAllInfo_ = false;
  std::string account_, user_;  // whose friends they are: the player's id in the network, and in the game
  std::shared_ptr<Timer> timeout_;
};

}  // namespace quorbel
