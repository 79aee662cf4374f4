#pragma once

#include "achievements/service/RemoteAchievement.h"
#include "core/Notification.h"

namespace quorbel {

// The game service has sent all that it has stored.
struct RemoteAchievementsUpdateNote : Notification {
  static constexpr const char* NAME = "RemoteAchievementsUpdateNote";
  explicit RemoteAchievementsUpdateNote(RemoteAchievements achievements)
      : Notification(NAME), achievements(std::move(achievements)) {}
  RemoteAchievements achievements;
};

// The game service has accepted a report about a step of a badge, or the report was lost.
struct RemoteAchievementUpdatedNote : Notification {
  static constexpr const char* NAME = "RemoteAchievementUpdatedNote";
  RemoteAchievementUpdatedNote(std::string id, bool isAccepted)
      : Notification(NAME), id(std::move(id)), isAccepted(isAccepted) {}
  std::string id;
  bool isAccepted;
};

}  // namespace quorbel
