#include "core/SheetLoan.h"

#include "core/Game.h"

namespace quorbel {

void SheetLoan::take(const std::vector<std::string>& names, Callback<> ready) {
  std::vector<std::string> missing;
  for (const auto& name : names) {
    if (!Game::assets().getTextureAtlas(name) && !Game::assets().getTexture(name)) missing.push_back(name);
  }
  if (missing.empty()) return ready();
  taken_.insert(taken_.end(), missing.begin(), missing.end());
  Game::loadTextures({this,
                      [ready = std::move(ready)](double done) {
                        if (done >= 1) ready();
                      }},
                     missing);
}

void SheetLoan::giveBack() {
  if (!taken_.empty()) Game::unloadTextures(std::exchange(taken_, {}));
}

}  // namespace quorbel
