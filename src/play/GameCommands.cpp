#include "play/GameCommands.h"

#include "play/Model.h"

namespace quorbel {

void StartQuestionGameCommand::execute(int level, int champion, int question) {
  Model::instance().preInitQuestionGame(level, champion, question);
}

void StartChampionGameCommand::execute(int level, int champion) {
  Model::instance().preInitChampionGame(level, champion);
}

void StartSuperChampionGameCommand::execute(int level) {
  Model::instance().preInitChampionGame(level, -1, true);
}

void StartFriendGameCommand::execute(int gameType) { Model::instance().preInitFriendGame(gameType); }

void StartMissionGameCommand::execute(int level, int champion) {
  Model::instance().preInitMissionGame(level, champion);
}

void StartActualChampionGameCommand::execute() { Model::instance().preInitActualChampionGame(); }

void NextQuestionCommand::execute() { Model::instance().nextQuestion(); }

void ReplayCommand::execute() { Model::instance().replayGame(); }

void CheckAnswerCommand::execute(const std::string& answer, int type) {
  Model::instance().checkPlayerAnswer(answer, type);
}

}  // namespace quorbel
