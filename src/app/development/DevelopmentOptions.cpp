#include "app/development/DevelopmentOptions.h"

#include <cctype>
#include <cstdlib>

#include "app/script/ScriptedSpeech.h"
#include "shop/adverts/DevelopmentAdverts.h"
#include "shop/store/DevelopmentStore.h"
#include "social/network/DevelopmentNetwork.h"

namespace quorbel {

bool DevelopmentOptions::read(int count, char** arguments, DevelopmentOptions& options) {
  const auto readPhase = [&](const std::string& v) {
    const bool isNumber = !v.empty() && v.size() < 3 && std::isdigit(v[0]) && std::isdigit(v.back());
    return isNumber && (options.tutorial = std::atoi(v.c_str())) <= 27;
  };
  return Options::read(
      count, arguments, options,
      {.valued = {{"--tutorial", readPhase},
                  {"--script", [&](const std::string& v) { return !(options.script = v).empty(); }},
                  {"--pictures", [&](const std::string& v) { return !(options.pictures = v).empty(); }},
                  {"--services", [&](const std::string& v) { return !(options.services = v != "none"); }},
                  {"--sale", DevelopmentStore::plan},
                  {"--adverts", DevelopmentAdverts::plan},
                  {"--network", DevelopmentNetwork::plan},
                  {"--account", DevelopmentNetwork::logInAs},
                  {"--say",
                   [](const std::string& v) {
                     ScriptedSpeech::say(v);
                     return true;
                   }}},
       .switches = {{"--gallery", &options.gallery}}});
}

}  // namespace quorbel
