#include "app/start/Machine.h"

#include <cstdio>
#include <cstdlib>

#include "app/start/RunningGame.h"
#include "core/Config.h"
#include "core/Dimension.h"
#include "core/Logger.h"
#include "core/Platform.h"
#include "device/Clock.h"
#include "device/DeviceInfo.h"
#include "device/Files.h"
#include "device/Http.h"
#include "device/Journal.h"
#include "device/Log.h"
#include "device/Random.h"
#include "device/Secrets.h"
#include "device/Sounds.h"
#include "device/Window.h"
#include "device/useSystem.h"
#include "stage/TextField.h"
#include "stage/gpu/Gpu.h"
#include "ui/motion/CustomTransition.h"

namespace quorbel {

namespace {
constexpr std::int64_t SCRIPTED_START = 1767225600000;  // 1 January 2026

// A display that is named but doesn't answer would leave a player waiting for his window. Without any
// display, and for a script, pictures are drawn for nobody.
bool isShownAsWanted(const Options& options) {
  return !options.script.empty() || !DeviceInfo::hasDisplay() || !Window::offscreen();
}

}  // namespace

bool openMachine(const Options& options) {
  useSystem();
  logToConsole(options.log);
  if (!options.log) Logger::interestedIn = {""};  // no word is empty, so nothing is of interest
  const char* assets = std::getenv("QUORBEL_ASSETS");
  if (!Files::init(assets ? assets : DeviceInfo::programFolder() + "/assets", options.data)) {
    const char* place = options.data.empty() ? "the home folder" : options.data.c_str();
    std::fprintf(stderr, "quorbel: nothing can be kept in %s; --data FOLDER names another place\n", place);
    return false;
  }
  if (!Files::exists(Files::assets() + "/fonts")) {  // not even a message could be drawn
    std::fprintf(stderr, "quorbel: the game's files are missing: %s belongs to the program\n",
                 Files::assets().c_str());
    return false;
  }
  if (const std::string file = Journal::withheld(); !file.empty()) {
    std::fprintf(
        stderr,
        "quorbel: %s belongs to another user, and without it the game would begin anew; chown gives it "
        "back, --data FOLDER names another place\n",
        file.c_str());
    return false;
  }
  if (!options.script.empty()) {
    Clock::manual(SCRIPTED_START);
    Random::seed(1);
  }
  // A script is played by a program of its own.
  if (options.script.empty() && RunningGame::takesOver(options.data, options.links)) {
    std::printf("quorbel: the game runs already\n");
    std::exit(0);
  }
  Journal::begin();
  std::string error = "the display doesn't answer";
  if (!Window::open({options.width, options.height, !DeviceInfo::hasDisplay()}, &error) ||
      !isShownAsWanted(options) || !Gpu::start(&error)) {
    std::fprintf(stderr, "quorbel: no picture can be shown: %s\n", error.c_str());
    return false;
  }
  Sounds::init();
  Dimension::init(options.width, options.height, options.dpi);
  Platform::init(DeviceInfo::platform(), DeviceInfo::system());
  Config::init({options.server, options.textEngine});
  TextField::density(Dimension::stageScale());
  CustomTransition::registerAll();
  return true;
}

void closeMachine() {
  Secrets::giveUp();
  Journal::end();
  RunningGame::end();
  Http::closeAll();
  Sounds::shutdown();
  Gpu::stop();
  Window::close();
}

}  // namespace quorbel
