#pragma once

#include "player/avatar/ListedAvatars.h"
#include "ui/lists/ScrollableList.h"

namespace quorbel {

// The friends of the game. A swipe and a tap on the cross end a friendship, also on the server. Raises
// "list_ready" when it has been filled, and after each removal.
class FriendsList : public ScrollableList {
 public:
  static constexpr const char* FRIENDS_UPDATED_EVENT = "list_ready";
  static constexpr int ROW = 120, BETWEEN = 5;
  FriendsList();
  void showKnown();      // those of the last load
  void updateFriends();  // loads them
  void dispose() override;

 protected:
  void build() override;

 private:
  void onFriends();
  void onRemove(const Event& event);

  ListedAvatars faces_;
};

}  // namespace quorbel
