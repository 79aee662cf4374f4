#pragma once

namespace quorbel {

// What a ScrollableList tells its owner: it was pulled past its top or bottom and wants newer or older items,
// or its items have changed.
struct ScrollerEvent {
  static constexpr const char *GET_NEW = "getNew", *GET_OLD = "getOld", *ITEMS_CHANGED = "itemsChanged";
};

// The player wants an item gone. The event's data is its cell, a ScrollableDataPtr.
struct ScrollerRemoveEvent {
  static constexpr const char* REMOVE_ITEM = "removeItem";
};

}  // namespace quorbel
