#include "play/ReturnToMapCommand.h"

#include "core/Game.h"
#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "core/TextureSettings.h"
#include "notes/ToMap.h"

namespace quorbel {

void ReturnToMapCommand::execute(std::any message) {
  Game::fxSound().stopAll();
  Game::loopSound().stopAll();
  InGameTextureManager::inst().unload();
  const auto self = sharedOf(this);  // nobody else holds it while the map's pictures load
  Game::loadTextures({this,
                      [self, text = std::any_cast<std::string>(message)](double done) {
                        if (done >= 1) self->showMap(text);
                      }},
                     TextureSettings::mapNames());
}

void ReturnToMapCommand::showMap(const std::string& message) {
  ToMap::returnFromGame();
  sendNotification(ShowPopupNote("BottomPopup", {{"text", message}, {"delay", 3000}}));
}

}  // namespace quorbel
