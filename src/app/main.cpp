// The game as it is published.
#include <SDL_main.h>  // phones have a main of their own, which calls this one

#include "app/start/Program.h"

using namespace quorbel;

int main(int count, char** arguments) {
  Options options;
  if (!Options::read(count, arguments, options)) return 2;
  return runProgram(options, [&](MainLoop& loop) {
    const auto game = startGame(options, loop);
    loop.run();
    return 0;
  });
}
