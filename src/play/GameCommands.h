#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Commands that ask Model for something, each with one call.

struct StartQuestionGameCommand : AbstractCommand {
  void execute(int level, int champion, int question);
};
struct StartChampionGameCommand : AbstractCommand {
  void execute(int level, int champion);
};
struct StartSuperChampionGameCommand : AbstractCommand {
  void execute(int level);
};
struct StartFriendGameCommand : AbstractCommand {
  void execute(int gameType);
};
struct StartMissionGameCommand : AbstractCommand {  // the mission is the current one
  void execute(int level, int champion);
};
struct StartActualChampionGameCommand : AbstractCommand {
  void execute();
};
struct NextQuestionCommand : AbstractCommand {
  void execute();
};
struct ReplayCommand : AbstractCommand {
  void execute();
};
// Judges every answer. It stops the countdown, and a CheckAnswerCompleteNote brings the verdict.
struct CheckAnswerCommand : AbstractCommand {
  void execute(const std::string& answer, int type);  // an AnswerTypeEnum
};

}  // namespace quorbel
