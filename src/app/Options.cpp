#include "app/Options.h"

#include <cctype>
#include <cstdio>
#include <cstdlib>
#include <functional>
#include <map>

#include "app/script/ScriptedSpeech.h"
#include "device/DeviceInfo.h"
#include "shop/adverts/DevelopmentAdverts.h"
#include "shop/store/DevelopmentStore.h"
#include "social/network/DevelopmentNetwork.h"

namespace quorbel {

namespace {

// What the design has room for: from the smallest phone to the longest one and to a square.
bool readScreen(const std::string& text, Options& options) {
  const int read = std::sscanf(text.c_str(), "%dx%d", &options.width, &options.height);
  const int width = options.width, height = options.height;
  if (read == 2 && width >= 480 && height >= 800 && height <= 4096 && width <= height &&
      height * 9 <= width * 25)
    return true;
  std::fprintf(stderr, "quorbel: the game needs an upright screen, 480x800 or more, not %s\n", text.c_str());
  return false;
}

}  // namespace

bool Options::read(int count, char** arguments, Options& options) {
  using Take = std::function<bool(const std::string&)>;
  const std::map<std::string, Take> valued{
      {"--screen", [&](const std::string& v) { return readScreen(v, options); }},
      {"--dpi", [&](const std::string& v) { return (options.dpi = std::atoi(v.c_str())) > 0; }},
      {"--data", [&](const std::string& v) { return !(options.data = v).empty(); }},
      {"--server", [&](const std::string& v) { return (options.server = v == "none" ? "" : v), !v.empty(); }},
      {"--text-engine",
       [&](const std::string& v) {
         options.textEngine = std::atoi(v.c_str());
         return v == "1" || v == "2";
       }},
      {"--tutorial",
       [&](const std::string& v) {
         const bool isPhase = !v.empty() && v.size() < 3 && std::isdigit(v[0]) && std::isdigit(v.back());
         return isPhase && (options.tutorial = std::atoi(v.c_str())) <= 27;
       }},
      {"--script", [&](const std::string& v) { return !(options.script = v).empty(); }},
      {"--sale", [](const std::string& v) { return DevelopmentStore::plan(v); }},
      {"--adverts", [](const std::string& v) { return DevelopmentAdverts::plan(v); }},
      {"--network", [](const std::string& v) { return DevelopmentNetwork::plan(v); }},
      {"--account", [](const std::string& v) { return DevelopmentNetwork::logInAs(v); }},
      {"--say", [](const std::string& v) { return ScriptedSpeech::say(v), true; }},
      {"--pictures", [&](const std::string& v) { return !(options.pictures = v).empty(); }}};
  const std::map<std::string, bool*> switches{
      {"--report", &options.report}, {"--log", &options.log}, {"--gallery", &options.gallery}};

  for (int i = 1; i < count; ++i) {
    const std::string argument = arguments[i];
    if (auto found = switches.find(argument); found != switches.end()) {
      *found->second = true;
    } else if (argument.find("://") != std::string::npos) {
      options.links.push_back(argument);
    } else if (auto taker = valued.find(argument);
               taker == valued.end() || ++i >= count || !taker->second(arguments[i])) {
      std::fprintf(stderr, "quorbel: %s is not understood\n", argument.c_str());
      return false;
    }
  }
  // A phase of the tutorial is tried in a folder of its own: the player's progress stays as it is.
  const char* program = options.tutorial >= 0 ? "quorbel-tutorial" : "quorbel";
  if (options.data.empty()) options.data = DeviceInfo::dataFolder(program);
  return true;
}

}  // namespace quorbel
