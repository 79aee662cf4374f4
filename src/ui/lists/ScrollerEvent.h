#pragma once

namespace quorbel {

// What a ScrollableList asks of its owner: newer or older items, when it is pulled past its top or bottom.
struct ScrollerEvent {
  static constexpr const char *GET_NEW = "getNew", *GET_OLD = "getOld";
};

// The player wants an item gone. The event's data is its cell, a ScrollableDataPtr.
struct ScrollerRemoveEvent {
  static constexpr const char* REMOVE_ITEM = "removeItem";
};

}  // namespace quorbel
