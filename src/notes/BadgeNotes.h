#pragma once

#include <string>
#include <vector>

#include "core/Notification.h"
#include "device/Value.h"

namespace quorbel {

// What can happen that badges count: the `type` of an event.
struct AchOppEnum {
  static constexpr const char *CM_QUESTION_COMPLETE = "questionCompleteHandler",
                              *CM_COUNTING_RESULT = "countResult", *CM_SET_PLAYER_INFO = "setPlayerInfo",
                              *CM_ON_LOGIN_COMPLETE = "loginComplete", *CM_DEACTIVATE_APP = "deactivateApp",
                              *CM_TUTORIAL_COMPLETE = "onTutorialComplete", *CM_REINT_APP = "appReinit",
                              *CM_BONUS_APPLIED = "bonusIsApplied";
  // Credits for friends; `count`: to how many.
  static constexpr const char* CM_SEND_ENERGY = "onSendEnergyComplete";
};

// Something happened that badges may count; for senders that may not include the game model, their owner.
struct CountForBadgesNote : Notification {
  static constexpr const char* NAME = "CountForBadgesNote";
  explicit CountForBadgesNote(Value event) : Notification(NAME), event(std::move(event)) {}
  Value event;
};

// Asks which badges have been earned by now: of those named, or of all.
struct CheckAchievementNote : Notification {
  static constexpr const char* NAME = "CheckAchievement";
  explicit CheckAchievementNote(std::vector<std::string> ids = {})
      : Notification(NAME), ids(std::move(ids)) {}
  std::vector<std::string> ids;
};

}  // namespace quorbel
