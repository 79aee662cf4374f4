#pragma once

#include <memory>
#include <string>
#include <vector>

#include "core/Notification.h"
#include "player/PlayerInfo.h"
#include "server/content/MissionVO.h"

namespace quorbel {

class Question;

// Starts a game of any type.
struct StartGameNote : Notification {
  static constexpr const char* NAME = "StartGameNote";
  StartGameNote(int gameType, int levelIndex, int championIndex, int questionIndex = -1)
      : Notification(NAME),
        gameType(gameType),
        levelIndex(levelIndex),
        championIndex(championIndex),
        questionIndex(questionIndex) {}
  int gameType;  // a GameTypeEnum
  int levelIndex, championIndex;
  int questionIndex;  // the slot of the token that is played for; -1 in other games
};

// The result screens send the next three notes. QuestionNextNote plays for the next token of the same
// champion, QuestionReplayNote plays the same game again, and StartActualDefiNote starts the duel against the
// champion whose tokens were just played for.
struct QuestionNextNote : Notification {
  static constexpr const char* NAME = "QuestionNextNote";
  QuestionNextNote() : Notification(NAME) {}
};
struct QuestionReplayNote : Notification {
  static constexpr const char* NAME = "questionReplay";
  QuestionReplayNote() : Notification(NAME) {}
};
struct StartActualDefiNote : Notification {
  static constexpr const char* NAME = "startActualDefi";
  StartActualDefiNote() : Notification(NAME) {}
};

// Each of the next five notes prepares the question screen for one type of game. Every game sends one of
// them, after the note that shows the screen and before the first question.
struct InitQuestionGameNote : Notification {
  static constexpr const char* NAME = "initQuestionGame";
  InitQuestionGameNote(PlayerPtr player, std::string champion, std::vector<int> tokens, int questionindex)
      : Notification(NAME),
        player(std::move(player)),
        champion(std::move(champion)),
        tokens(std::move(tokens)),
        questionindex(questionindex) {}
  PlayerPtr player;
  std::string champion;     // the avatar text of the champion whose tokens are played for
  std::vector<int> tokens;  // the points of the token in each of the champion's slots
  int questionindex;        // the slot that is played for
};
struct InitChampionGameNote : Notification {
  static constexpr const char* NAME = "initChampionGame";
  InitChampionGameNote(PlayerPtr player, PlayerPtr champion, std::vector<int> tokens)
      : Notification(NAME),
        player(std::move(player)),
        champion(std::move(champion)),
        tokens(std::move(tokens)) {}
  PlayerPtr player, champion;
  std::vector<int> tokens;  // the points of the player's six tokens, which limit how he may answer
};
struct InitSuperChampionGameNote : Notification {
  static constexpr const char* NAME = "initSuperChampionGame";
  InitSuperChampionGameNote(PlayerPtr player, PlayerPtr champion)
      : Notification(NAME), player(std::move(player)), champion(std::move(champion)) {}
  PlayerPtr player, champion;
};
struct InitFriendGameNote : Notification {
  static constexpr const char* NAME = "initFriendGame";
  InitFriendGameNote(PlayerPtr player, PlayerPtr opponent, int gameType)
      : Notification(NAME), player(std::move(player)), opponent(std::move(opponent)), gameType(gameType) {}
  PlayerPtr player;
  PlayerPtr opponent;  // null when the player defends
  int gameType;
};
struct InitMissionGameNote : Notification {
  static constexpr const char* NAME = "InitMissionGameNote";
  InitMissionGameNote(PlayerPtr player, int gameType, std::shared_ptr<MissionVO> mission)
      : Notification(NAME), player(std::move(player)), gameType(gameType), mission(std::move(mission)) {}
  PlayerPtr player;
  int gameType;
  std::shared_ptr<MissionVO> mission;
};

// The question to show now.
struct QuestionReadyNote : Notification {
  static constexpr const char* NAME = "showQuestion";
  explicit QuestionReadyNote(std::shared_ptr<Question> question, int number = 0, int total = 1)
      : Notification(NAME), question(std::move(question)), number(number), total(total) {}
  std::shared_ptr<Question> question;
  int number;  // the place of the question in the game, from 0
  int total;
};

// Tells how many seconds are left to answer. At 0 the time is up.
struct QuestionTimerNote : Notification {
  static constexpr const char* NAME = "questionTimerTick";
  explicit QuestionTimerNote(int time) : Notification(NAME), time(time) {}
  int time;
};

// Tells whether the answer that the player has just given is right.
struct CheckAnswerCompleteNote : Notification {
  static constexpr const char* NAME = "checkAnswer";
  explicit CheckAnswerCompleteNote(bool isRight, std::string rightCashAnswer = "")
      : Notification(NAME), isRight(isRight), rightCashAnswer(std::move(rightCashAnswer)) {}
  bool isRight;
  std::string rightCashAnswer;  // the right answer that the game recognised in a typed one; otherwise empty
};

// The question and its verdict have left the screen: the game may go on.
struct QuestionCompleteNote : Notification {
  static constexpr const char* NAME = "questionComplete";
  QuestionCompleteNote(int questionType, bool isRight)
      : Notification(NAME), questionType(questionType), isRight(isRight) {}
  int questionType;  // how the player answered, an AnswerTypeEnum
  bool isRight;
};

}  // namespace quorbel
