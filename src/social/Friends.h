#pragma once

#include <vector>

#include "device/Timer.h"
#include "device/Value.h"
#include "player/RemoteUserInfo.h"

namespace quorbel {

// The player's friends: those of the game, whom the server keeps, and those of the social network. Each load
// ends with an event, also when it failed; the lists then stay as they were, unless somebody else plays now.
class Friends : public EventDispatcher {
 public:
  static constexpr const char *NO_FB_LOGIN = "NO_FB_LOGIN", *FRIENDS_ERROR = "FRIENDS_ERROR",
                              *APP_FRIENDS_UPDATED = "APP_FRIENDS_UPDATED",
                              *FB_FRIENDS_UPDATED = "FB_FRIENDS_UPDATED";
  static Friends& instance();

  void update();          // loads those of the social network
  void updateInternal();  // loads those of the game
  const std::vector<PlayerRef>& friendsFB() const { return friendsFB_; }
  const std::vector<PlayerRef>& friendsAll() const { return friendsAll_; }  // of the game, by name
  bool hasFriendsAllInfo() const;  // the server has answered this player once

  // Whether somebody is a friend of the game.
  bool isFriend(const RemoteUserInfo& user) const;
  bool isFriendByID(const std::string& userID) const;
  void addFriend(const PlayerRef& user, Callback<bool> callback);  // true: the server has agreed
  void removeFriend(const std::string& userID);

 protected:
  void build() override;

 private:
  void onSocialFriends(const Value& answer);
  void onGameFriends(const Value& reply, const std::string& asker);

  std::vector<PlayerRef> friendsFB_, friendsAll_;
  bool hasFriendsAllInfo_ = false;
  std::string account_, user_;      // whose friends they are
  std::shared_ptr<Timer> timeout_;  // of either load
};

}  // namespace quorbel
