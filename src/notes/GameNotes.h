#pragma once

#include <memory>
#include <string>
#include <vector>

#include "core/Notification.h"
#include "player/PlayerInfo.h"
#include "server/content/MissionVO.h"

namespace quorbel {

class Question;

// Asks for a game: the one way into every type of game.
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
  int questionIndex;  // the token's slot
};

// What the result screens ask for: the next slot of the same champion, the same game again, the champion
// whose tokens were just played for.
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

// What the question screen is about to play: one of the next five, once a game, after the screen was asked
// for and before its first question.
struct InitQuestionGameNote : Notification {
  static constexpr const char* NAME = "initQuestionGame";
  InitQuestionGameNote(PlayerPtr player, std::string champion, std::vector<int> tokens, int questionindex)
      : Notification(NAME),
        player(std::move(player)),
        champion(std::move(champion)),
        tokens(std::move(tokens)),
        questionindex(questionindex) {}
  PlayerPtr player;
  std::string champion;     // the avatar of whom the tokens are won against
  std::vector<int> tokens;  // points of the champion's slots
  int questionindex;        // the slot played
};
struct InitChampionGameNote : Notification {
  static constexpr const char* NAME = "initChampionGame";
  InitChampionGameNote(PlayerPtr player, PlayerPtr champion, std::vector<int> tokens)
      : Notification(NAME),
        player(std::move(player)),
        champion(std::move(champion)),
        tokens(std::move(tokens)) {}
  PlayerPtr player, champion;
  std::vector<int> tokens;  // points of the six slots: the answers that the player may give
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
  PlayerPtr opponent;  // none in a defence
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
  int number;  // in the game, from 0
  int total;
};

// Seconds left to answer; 0 is the time-out.
struct QuestionTimerNote : Notification {
  static constexpr const char* NAME = "questionTimerTick";
  explicit QuestionTimerNote(int time) : Notification(NAME), time(time) {}
  int time;
};

// The verdict on the answer just given.
struct CheckAnswerCompleteNote : Notification {
  static constexpr const char* NAME = "checkAnswer";
  explicit CheckAnswerCompleteNote(bool isRight, std::string rightCashAnswer = "")
      : Notification(NAME), isRight(isRight), rightCashAnswer(std::move(rightCashAnswer)) {}
  bool isRight;
  std::string rightCashAnswer;  // the right answer that a typed one was taken for; else empty
};

// The question and its verdict have left the screen: the game may go on.
struct QuestionCompleteNote : Notification {
  static constexpr const char* NAME = "questionComplete";
  QuestionCompleteNote(int questionType, bool isRight)
      : Notification(NAME), questionType(questionType), isRight(isRight) {}
  int questionType;  // the AnswerTypeEnum in which it ended
  bool isRight;
};

}  // namespace quorbel
