#pragma once

#include <vector>

#include "player/RemoteUserInfo.h"

namespace quorbel {

// The player's friends: of the social network, and met in the game.
class Friends : public EventDispatcher {
 public:
  using List = std::vector<std::shared_ptr<RemoteUserInfo>>;
  static Friends& instance() {
    static const auto friends = make<Friends>();
    return *friends;
  }
  const List& fbFriends() const { return fbFriends_; }
  const List& gameFriends() const { return gameFriends_; }  // by name

  void setFBFriends(const Value& items);    // the network's friend list
  void setGameFriends(const Value& users);  // the server's

 private:
  List fbFriends_, gameFriends_;
};

}  // namespace quorbel
