#pragma once

#include "core/Notification.h"
#include "device/Value.h"

namespace quorbel {

// Adds something that has just happened to the news that the player can read later.
struct AddLocalNewsNote : Notification {
  static constexpr const char* NAME = "addLocalNews";
  static constexpr int BADGE = 1, SUPER_CHAMPION = 2, NEW_LEVEL = 3, NOVELTY = 4, PURCHASE = 10;
  explicit AddLocalNewsNote(int newsType, int newsState = 0, Value newsData = {}, int newsID = -1)
      : Notification(NAME),
        newsType(newsType),
        newsState(newsState),
        newsData(std::move(newsData)),
        newsID(newsID) {}
  int newsType, newsState;
  Value newsData;
  int newsID;  // -1 gives it the next free number
};

}  // namespace quorbel
