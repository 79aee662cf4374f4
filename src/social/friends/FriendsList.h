#pragma once

#include "player/avatar/ListedAvatars.h"
#include "ui/lists/ScrollableList.h"

namespace quorbel {

// The list of the player's friends in the game. A swipe over a row and a tap on the cross remove a friend,
// also on the server. Raises "list_ready" when the list has been filled, and after each removal.
class FriendsList : public ScrollableList {
 public:
  static constexpr const char* FRIENDS_UPDATED_EVENT = "list_ready";
  static constexpr int ROW = 120, BETWEEN = 5;
  FriendsList();
  void showKnown();      // shows the friends of the last load
  void updateFriends();  // loads the friends and shows them
  void dispose() override;

 protected:
  void build() override;

 private:
  void onFriends();
  void onRemove(const Event& event);

  ListedAvatars faces_;
};

}  // namespace quorbel
