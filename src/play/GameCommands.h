#pragma once

#include "core/AbstractCommand.h"

namespace quorbel {

// Each makes one call on Model. What they need comes as Params:
//   runCommand<CheckAnswerCommand>(Params{{"answer", text}, {"type", AnswerTypeEnum::CASH}});

struct StartQuestionGameCommand : AbstractCommand {  // level, champion, question
  void execute(std::any data) override;
};
struct StartChampionGameCommand : AbstractCommand {  // level, champion
  void execute(std::any data) override;
};
struct StartSuperChampionGameCommand : AbstractCommand {  // level
  void execute(std::any data) override;
};
struct StartFriendGameCommand : AbstractCommand {  // gameType
  void execute(std::any data) override;
};
struct StartMissionGameCommand : AbstractCommand {  // level, champion; the mission is the current one
  void execute(std::any data) override;
};
struct StartActualChampionGameCommand : AbstractCommand {
  void execute(std::any data) override;
};
struct NextQuestionCommand : AbstractCommand {
  void execute(std::any data) override;
};
struct ReplayCommand : AbstractCommand {
  void execute(std::any data) override;
};
struct CheckAnswerCommand : AbstractCommand {  // answer, type
  void execute(std::any data) override;
};

}  // namespace quorbel
