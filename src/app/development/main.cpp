// The game for those who make it: it can play by script and show its widgets, and its store, adverts and
// social network only pretend.
#include <SDL_main.h>  // phones have a main of their own, which calls this one

#include "app/development/DevelopmentOptions.h"
#include "app/development/pretendServices.h"
#include "app/gallery/Gallery.h"
#include "app/script/ScriptPlayer.h"
#include "app/start/Program.h"
#include "core/Constants.h"
#include "core/TextureSettings.h"
#include "shop/adverts/DevelopmentAdverts.h"

using namespace quorbel;

int main(int count, char** arguments) {
  DevelopmentOptions options;
  if (!DevelopmentOptions::read(count, arguments, options)) return 2;
  if (options.services) pretendServices(!options.script.empty());
  return runProgram(options, [&](MainLoop& loop) {
    std::shared_ptr<QUORBEL_Mobile> game;
    if (options.gallery) {
      Constants::available4096 = true;
      TextureSettings::init();
      Gallery::open();
    } else {
      game = startGame(options, loop);
    }
    if (!options.script.empty()) {
      loop.drawing = options.report;
      return ScriptPlayer(loop, options.pictures).play(options.script) ? 0 : 1;
    }
    // Too late for the advert before the first game, which only --adverts brings.
    if (options.services) DevelopmentAdverts::playUnlessPlanned();
    loop.run();
    return 0;
  });
}
