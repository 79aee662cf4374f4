/*
 * When the screen has appeared, it loads those map textures that aren't in memory and holds back a
 * navigation until they are. leave() runs its function at once if loading is done, else stores it
 * for onloadTexturesComplete(); a later call replaces the stored one. returnToMap() also marks the
 * game's own textures for unloading, which waits until the screen is hidden.
 */
#include "duels/BaseCompleteGameScreen.h"

#include "core/Game.h"
#include "core/InGameTextureManager.h"
#include "core/TextureSettings.h"
#include "notes/ToMap.h"

namespace quorbel {

void BaseCompleteGameScreen::onAppearCompleteHandler() {
  BaseScreen::onAppearCompleteHandler();
  _navigateFuction = nullptr;
  loadTextures();
}

void BaseCompleteGameScreen::loadTextures() {
  std::vector<std::string> missing;
  for (const auto& name : TextureSettings::mapNames()) {
    if (!Game::assets().getTexture(name)) missing.push_back(name);
  }
  _loadTexturesComplete = missing.empty();
  Game::loadTextures({this,
                      [this](double done) {
                        if (done >= 1) onloadTexturesComplete();
                      }},
                     missing);
}

void BaseCompleteGameScreen::onloadTexturesComplete() {
  _loadTexturesComplete = true;
  // The stored function is taken out before it runs, so a second completion can't run it again.
  if (const auto navigate = std::exchange(_navigateFuction, nullptr)) navigate();
}

void BaseCompleteGameScreen::leave(std::function<void()> navigate) {
  if (_loadTexturesComplete)
    navigate();
  else
    _navigateFuction = std::move(navigate);
}

void BaseCompleteGameScreen::returnToMap(Params params) {
  _unloadTexturesOnClose = true;
  ToMap::returnFromGame(std::move(params));
}

void BaseCompleteGameScreen::onHideCompleteHandler() {
  BaseScreen::onHideCompleteHandler();
  if (_unloadTexturesOnClose) unloadTextures();
}

void BaseCompleteGameScreen::unloadTextures() { InGameTextureManager::inst().unload(); }

}  // namespace quorbel
