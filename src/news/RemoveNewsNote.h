#pragma once

#include "core/Notification.h"
#include "news/BaseNews.h"

namespace quorbel {

// Asks the NewsManager to remove a piece of news. If `removeImmediately` is false, its row stays until the
// list is next opened.
struct RemoveNewsNote : Notification {
  static constexpr const char* NAME = "RemoveNewsNote";
  explicit RemoveNewsNote(NewsPtr news, bool removeImmediately = true)
      : Notification(NAME), scrollableData(std::move(news)), removeImmediately(removeImmediately) {}
  NewsPtr scrollableData;
  bool removeImmediately;
};

}  // namespace quorbel
