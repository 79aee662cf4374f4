#pragma once

#include "achievements/service/RemoteAchievement.h"
#include "core/Notification.h"

namespace quorbel {

// The game service has told all that it holds.
struct RemoteAchievementsUpdateNote : Notification {
  static constexpr const char* NAME = "RemoteAchievementsUpdateNote";
  explicit RemoteAchievementsUpdateNote(RemoteAchievements achievements)
      : Notification(NAME), achievements(std::move(achievements)) {}
  RemoteAchievements achievements;
};

// It has taken a report, or lost it.
struct RemoteAchievementUpdatedNote : Notification {
  static constexpr const char* NAME = "RemoteAchievementUpdatedNote";
  RemoteAchievementUpdatedNote(std::string id, bool isAccepted)
      : Notification(NAME), id(std::move(id)), isAccepted(isAccepted) {}
  std::string id;
  bool isAccepted;
};

}  // namespace quorbel
