#include "social/Friends.h"

#include <algorithm>

namespace quorbel {

void Friends::setFBFriends(const Value& items) {
  fbFriends_.clear();
  for (const Value& item : items.list()) {
    fbFriends_.push_back(make<RemoteUserInfo>());
    fbFriends_.back()->setFBinfo(FBPlayerInfo::getFromObject(item));
  }
}

void Friends::setGameFriends(const Value& users) {
  gameFriends_.clear();
  for (const Value& user : users.list()) {
    gameFriends_.push_back(make<RemoteUserInfo>());
    gameFriends_.back()->fromGameObject(user);
  }
  std::stable_sort(gameFriends_.begin(), gameFriends_.end(),
                   [](const auto& a, const auto& b) { return a->name() < b->name(); });
}

}  // namespace quorbel
