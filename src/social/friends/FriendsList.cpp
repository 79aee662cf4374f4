#include "social/friends/FriendsList.h"

#include "social/Friends.h"
#include "social/friends/FriendDataVO.h"
#include "social/friends/FriendsScrollableRenderer.h"

namespace quorbel {

FriendsList::FriendsList() : ScrollableList([] { return make<FriendsScrollableRenderer>(); }) {
  _rendererHeight = ROW;
  _verticalGap = BETWEEN;
}

void FriendsList::build() {
  ScrollableList::build();
  addEventListener(ScrollerRemoveEvent::REMOVE_ITEM, {this, &FriendsList::onRemove});
}

void FriendsList::updateFriends() {
  for (const char* type : {Friends::APP_FRIENDS_UPDATED, Friends::FRIENDS_ERROR})
    Friends::instance().addEventListener(type, {this, &FriendsList::onFriends});
  Friends::instance().updateInternal();
}

// Also when the load has failed: then they are those known so far.
void FriendsList::onFriends() {
  for (const char* type : {Friends::APP_FRIENDS_UPDATED, Friends::FRIENDS_ERROR})
    Friends::instance().removeEventListener(type, {this, &FriendsList::onFriends});
  showKnown();
  dispatchEvent(FRIENDS_UPDATED_EVENT);
}

void FriendsList::showKnown() {
  std::vector<ScrollableDataPtr> cells;
  std::vector<std::string> avatars;
  for (const auto& user : Friends::instance().friendsAll()) {
    cells.push_back(make<ScrollableData>(make<FriendDataVO>(user)));
    avatars.push_back(user->avatarStr());
  }
  faces_.draw(std::move(avatars));
  data(std::move(cells));
}

void FriendsList::dispose() {
  faces_.forget();
  ScrollableList::dispose();
}

void FriendsList::onRemove(const Event& event) {
  const auto cell = std::any_cast<ScrollableDataPtr>(event.data);
  const auto removed = std::static_pointer_cast<FriendDataVO>(cell->data());
  Friends::instance().removeFriend(removed->remoteUser()->userID());
  removeItemByData(removed.get());
  dispatchEvent(FRIENDS_UPDATED_EVENT);
}

}  // namespace quorbel
