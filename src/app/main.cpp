#include <cstdio>
#include <cstdlib>
#include <filesystem>

#include "app/MainLoop.h"
#include "app/Options.h"
#include "app/ScriptPlayer.h"
#include "app/gallery/Gallery.h"
#include "core/Config.h"
#include "core/Constants.h"
#include "core/Dimension.h"
#include "core/Platform.h"
#include "core/TextureSettings.h"
#include "device/Clock.h"
#include "device/DeviceInfo.h"
#include "device/Files.h"
#include "device/Random.h"
#include "device/Sounds.h"
#include "stage/TextField.h"
#include "stage/gpu/Gpu.h"
#include "ui/CustomTransition.h"

using namespace quorbel;

int main(int count, char** arguments) {
  Options options;
  if (!Options::read(count, arguments, options)) return 2;
  const auto program = std::filesystem::canonical("/proc/self/exe").parent_path();
  const char* assets = std::getenv("QUORBEL_ASSETS");
  Files::init(assets ? assets : (program / "assets").string(), options.data);
  if (!options.script.empty()) {
    Clock::manual(1767225600000);
    Random::seed(1);
  }
  std::string error;
  const bool display = std::getenv("DISPLAY") || std::getenv("WAYLAND_DISPLAY");
  if (!Window::open({options.width, options.height, !display}, &error) || !Gpu::start(&error)) {
    std::fprintf(stderr, "quorbel: no picture can be shown: %s\n", error.c_str());
    return 1;
  }
  Sounds::init();
  Dimension::init(options.width, options.height, options.dpi);
  Platform::init(DeviceInfo::platform(), DeviceInfo::system());
  Config::init({options.server, options.textEngine});
  Constants::available4096 = Gpu::largestTexture() >= 4096;
  TextureSettings::init();
  CustomTransition::registerAll();
  TextField::density(Dimension::stageScale());
  auto stage = make<Stage>(Dimension::stageWidth(), Dimension::stageHeight());
  Gallery::open();
  MainLoop loop;
  loop.stage(stage);
  int status = 0;
  if (options.script.empty()) {
    loop.run();
  } else {
    loop.drawing = options.report;
    ScriptPlayer player(loop, options.pictures);
    player.currentScreen = [] { return std::string("Gallery"); };
    status = player.play(options.script) ? 0 : 1;
  }
  if (options.report) loop.report().print();
  Sounds::shutdown();
  Gpu::stop();  // pictures freed from here on go with the window
  Window::close();
  return status;
}
