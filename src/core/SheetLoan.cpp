#include "core/SheetLoan.h"

#include <map>

#include "core/Game.h"
#include "device/contains.h"

namespace quorbel {

namespace {

std::map<std::string, int> holders;  // of each sheet on loan

void dropUnheld(std::vector<std::string> names) {
  std::erase_if(names, [](const auto& name) { return holders.count(name) > 0; });
  if (!names.empty()) Game::unloadTextures(names);
}

}  // namespace

void SheetLoan::take(const std::vector<std::string>& names, Callback<> ready) {
  std::vector<std::string> missing;
  for (const auto& name : names) {
    const bool isThere = Game::assets().getTextureAtlas(name) || Game::assets().getTexture(name);
    if (!isThere) missing.push_back(name);
    if (isThere && !holders.count(name)) continue;  // it belongs to somebody who keeps it
    if (contains(taken_, name)) continue;
    taken_.push_back(name);
    ++holders[name];
  }
  if (missing.empty()) return ready();
  const auto onLoaded = [missing, ready = std::move(ready)](double done) {
    if (done < 1) return;
    dropUnheld(missing);  // given back before they came
    ready();
  };
  Game::loadTextures({this, onLoaded}, missing);
}

void SheetLoan::giveBack(const std::vector<std::string>& names) {
  std::vector<std::string> given;
  for (const auto& name : names) {
    if (std::erase(taken_, name) == 0) continue;
    given.push_back(name);
    if (--holders[name] == 0) holders.erase(name);
  }
  dropUnheld(given);
}

}  // namespace quorbel
