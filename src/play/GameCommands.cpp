#include "play/GameCommands.h"

#include "core/Params.h"
#include "play/Model.h"

namespace quorbel {

void StartQuestionGameCommand::execute(std::any data) {
  const Params p = Params::read<Params>(data);
  Model::instance().preInitQuestionGame(p.get<int>("level"), p.get<int>("champion"), p.get<int>("question"));
}

void StartChampionGameCommand::execute(std::any data) {
  const Params p = Params::read<Params>(data);
  Model::instance().preInitChampionGame(p.get<int>("level"), p.get<int>("champion"));
}

void StartSuperChampionGameCommand::execute(std::any data) {
  Model::instance().preInitChampionGame(Params::read<Params>(data).get<int>("level"), -1, true);
}

void StartFriendGameCommand::execute(std::any data) {
  Model::instance().preInitFriendGame(Params::read<Params>(data).get<int>("gameType"));
}

void StartMissionGameCommand::execute(std::any data) {
  const Params p = Params::read<Params>(data);
  Model::instance().preInitMissionGame(p.get<int>("level"), p.get<int>("champion"));
}

void StartActualChampionGameCommand::execute(std::any) { Model::instance().preInitActualChampionGame(); }

void NextQuestionCommand::execute(std::any) { Model::instance().nextQuestion(); }

void ReplayCommand::execute(std::any) { Model::instance().replayGame(); }

void CheckAnswerCommand::execute(std::any data) {
  const Params p = Params::read<Params>(data);
  Model::instance().checkPlayerAnswer(p.get<std::string>("answer"), p.get<int>("type"));
}

}  // namespace quorbel
