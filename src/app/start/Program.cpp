#include "app/start/Program.h"

#include "app/start/Machine.h"
#include "core/Dimension.h"
#include "stage/Stage.h"

namespace quorbel {

int runProgram(const Options& options, const std::function<int(MainLoop&)>& play) {
  if (!openMachine(options)) return 1;
  const auto stage = make<Stage>(Dimension::stageWidth(), Dimension::stageHeight());
  MainLoop loop;
  loop.stage(stage);
  loop.report().isWanted = options.report;
  const int status = play(loop);
  if (options.report) loop.report().print();
  closeMachine();
  return status;
}

std::shared_ptr<QUORBEL_Mobile> startGame(const Options& options, MainLoop& loop) {
  auto game = make<QUORBEL_Mobile>(options);
  game->root()->addEventListener(GameRoot::LAUNCHED, {game.get(), [&loop] { loop.report().titleShown(); }});
  return game;
}

}  // namespace quorbel
