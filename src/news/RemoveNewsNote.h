#pragma once

#include "core/Notification.h"
#include "news/BaseNews.h"

namespace quorbel {

// A piece of news has had its day. Its row may stay until the list is next opened.
struct RemoveNewsNote : Notification {
  static constexpr const char* NAME = "RemoveNewsNote";
  explicit RemoveNewsNote(NewsPtr news, bool removeImmediately = true)
      : Notification(NAME), scrollableData(std::move(news)), removeImmediately(removeImmediately) {}
  NewsPtr scrollableData;
  bool removeImmediately;
};

}  // namespace quorbel
