#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "core/Notification.h"

namespace quorbel {

// The kinds of events that badges count. BadgeEvent::type holds one of them.
struct AchOppEnum {
  static constexpr const char *CM_QUESTION_COMPLETE = "questionCompleteHandler",
                              *CM_COUNTING_RESULT = "countResult", *CM_SET_PLAYER_INFO = "setPlayerInfo",
                              *CM_ON_LOGIN_COMPLETE = "loginComplete", *CM_DEACTIVATE_APP = "deactivateApp",
                              *CM_TUTORIAL_COMPLETE = "onTutorialComplete", *CM_REINT_APP = "appReinit",
                              *CM_BONUS_APPLIED = "bonusIsApplied";
  static constexpr const char* CM_SEND_ENERGY = "onSendEnergyComplete";  // credits given to friends
};

// An event that badges may count. Which fields are filled in depends on `type`.
struct BadgeEvent {
  struct Champion {
    int levelID = 0, championID = 0;  // the champion's level and his place on it
    std::string name, avatarStr;
    int score = 0;
  };

  std::string_view type;  // an AchOppEnum
  int gameType = 0;       // the GameTypeEnum of the game in which it happened
  std::string birthdate;  // the player's; only with CM_SET_PLAYER_INFO and CM_COUNTING_RESULT

  // CM_QUESTION_COMPLETE
  int questionType = 0;  // how the player answered, an AnswerTypeEnum
  bool isRight = false;

  // CM_COUNTING_RESULT
  int points = 0;             // what the last answer was worth
  bool answerResult = false;  // whether the player has won the game
  int playerScore = 0;
  int jetonStatus = 0;  // after a game for a token: the points that this token has now
  Champion championInfo;

  int level = 0;  // CM_DEACTIVATE_APP: the level that the player was playing
  int count = 1;  // CM_SEND_ENERGY: how many friends were sent credits
};

// Tells the badges about an event. Senders in folders below `play/` need this note, as they can't include the
// game's Model, which owns the badges.
struct CountForBadgesNote : Notification {
  static constexpr const char* NAME = "CountForBadgesNote";
  explicit CountForBadgesNote(BadgeEvent event) : Notification(NAME), event(std::move(event)) {}
  BadgeEvent event;
};

// Asks to check which badges the player has earned by now: those in `ids`, or all when it is empty.
struct CheckAchievementNote : Notification {
  static constexpr const char* NAME = "CheckAchievement";
  explicit CheckAchievementNote(std::vector<std::string> ids = {})
      : Notification(NAME), ids(std::move(ids)) {}
  std::vector<std::string> ids;
};

}  // namespace quorbel
