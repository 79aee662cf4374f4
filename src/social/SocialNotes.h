#pragma once

#include <vector>

#include "core/Notification.h"

namespace quorbel {

// The feed drops the news of these duels, or of all.
struct RemoveMultiplayerNewsNote : Notification {
  static constexpr const char* NAME = "RemoveMultiplayerNewsNote";
  explicit RemoveMultiplayerNewsNote(std::vector<int> ids, bool removeFromView = false)
      : Notification(NAME), defiIDs(std::move(ids)), removeFromView(removeFromView) {}
  static RemoveMultiplayerNewsNote all() {
    RemoveMultiplayerNewsNote note({});
    note.removeAll = note.removedByUser = true;
    return note;
  }
  std::vector<int> defiIDs;
  bool removeFromView = false, removeAll = false, removedByUser = false;
};

}  // namespace quorbel
