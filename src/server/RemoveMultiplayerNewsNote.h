#pragma once

#include <vector>

#include "core/Notification.h"

namespace quorbel {

// Removes news about duels: about the given ones, or about all.
struct RemoveMultiplayerNewsNote : Notification {
  static constexpr const char* NAME = "RemoveMultiplayerNewsNote";
  RemoveMultiplayerNewsNote(std::vector<int> ids, bool removeFromView)
      : Notification(NAME), defiIDs(std::move(ids)), removeFromView(removeFromView) {}
  static RemoveMultiplayerNewsNote all(bool removedByUser) {
    RemoveMultiplayerNewsNote note({}, false);
    note.removeAll = true;
    note.removedByUser = removedByUser;
    return note;
  }
  std::vector<int> defiIDs;
  bool removeAll = false;
  bool removedByUser = false;  // as if the player had removed each of them
  bool removeFromView;
};

}  // namespace quorbel
