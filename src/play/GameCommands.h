#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Each makes one call on Model.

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
// The one way to a verdict: the countdown stops, and a CheckAnswerCompleteNote brings it.
struct CheckAnswerCommand : AbstractCommand {
  void execute(const std::string& answer, int type);  // an AnswerTypeEnum
};

}  // namespace quorbel
