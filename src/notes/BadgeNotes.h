#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/Notification.h"

namespace quorbel {

// What can happen that badges count: the `type` of a BadgeEvent.
struct AchOppEnum {
  static constexpr const char *CM_QUESTION_COMPLETE = "questionCompleteHandler",
                              *CM_COUNTING_RESULT = "countResult", *CM_SET_PLAYER_INFO = "setPlayerInfo",
                              *CM_ON_LOGIN_COMPLETE = "loginComplete", *CM_DEACTIVATE_APP = "deactivateApp",
                              *CM_TUTORIAL_COMPLETE = "onTutorialComplete", *CM_REINT_APP = "appReinit",
                              *CM_BONUS_APPLIED = "bonusIsApplied";
  static constexpr const char* CM_SEND_ENERGY = "onSendEnergyComplete";  // credits for friends
};

// Something that badges may count. Its `type` says which of the fields mean something.
struct BadgeEvent {
  struct Champion {
    int levelID = 0, championID = 0;  // where he stands on the map
    std::string name, avatarStr;
    int score = 0;
  };

  std::string_view type;  // of AchOppEnum
  int gameType = 0;       // a GameTypeEnum: of a question, a result, or the game that the app is left in
  std::string birthdate;  // the player's, with his profile and with each result

  // CM_QUESTION_COMPLETE
  int questionType = 0;  // the AnswerTypeEnum in which it ended
  bool isRight = false;

  // CM_COUNTING_RESULT
  int points = 0;             // of the last answer
  bool answerResult = false;  // the game is won
  int playerScore = 0;
  int jetonStatus = 0;  // of a question game: the points that the slot's token has now
  Champion championInfo;

  int level = 0;  // CM_DEACTIVATE_APP: where the player is
  int count = 1;  // CM_SEND_ENERGY: how many friends get some
};

// Tells the badges of an event. For senders that may not include the game model, which owns the badges.
struct CountForBadgesNote : Notification {
  static constexpr const char* NAME = "CountForBadgesNote";
  explicit CountForBadgesNote(BadgeEvent event) : Notification(NAME), event(std::move(event)) {}
  BadgeEvent event;
};

// Asks which badges have been earned by now: of those named, or of all.
struct CheckAchievementNote : Notification {
  static constexpr const char* NAME = "CheckAchievement";
  explicit CheckAchievementNote(std::vector<std::string> ids = {})
      : Notification(NAME), ids(std::move(ids)) {}
  std::vector<std::string> ids;
};

}  // namespace quorbel
