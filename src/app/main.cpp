#include "app/MainLoop.h"
#include "app/gallery/Gallery.h"
#include "app/script/ScriptPlayer.h"
#include "app/start/Machine.h"
#include "app/start/QUORBEL_Mobile.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/TextureSettings.h"
#include "shop/adverts/DevelopmentAdverts.h"
#include "social/network/DevelopmentNetwork.h"

using namespace quorbel;

int main(int count, char** arguments) {
  Options options;
  if (!Options::read(count, arguments, options)) return 2;
  if (!openMachine(options)) return 1;
  const auto stage = make<Stage>(Dimension::stageWidth(), Dimension::stageHeight());
  MainLoop loop;
  loop.stage(stage);
  loop.report().isWanted = options.report;

  std::shared_ptr<QUORBEL_Mobile> game;
  if (options.gallery) {
    Constants::available4096 = true;
    TextureSettings::init();
    Gallery::open();
  } else {
    game = make<QUORBEL_Mobile>(options);
    game->root()->addEventListener(GameRoot::LAUNCHED, {game.get(), [&loop] { loop.report().titleShown(); }});
  }

  int status = 0;
  if (options.script.empty()) {
    // Too late for the advert before the first game, which only --adverts brings.
    DevelopmentAdverts::playUnlessPlanned();
    DevelopmentNetwork::playUnlessPlanned();
    loop.run();
  } else {
    loop.drawing = options.report;
    status = ScriptPlayer(loop, options.pictures).play(options.script) ? 0 : 1;
  }
  if (options.report) loop.report().print();
  closeMachine();
  return status;
}
