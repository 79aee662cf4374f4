#pragma once

#include <vector>

#include "core/Notification.h"

namespace quorbel {

// Takes duel news out of the feed: those of the given duels, or all of them.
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
  bool removedByUser = false;  // each removal counts as the player's own
  bool removeFromView;
};

}  // namespace quorbel
