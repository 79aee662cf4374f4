#include "play/ReturnToMapCommand.h"

#include "core/Constants.h"
#include "core/Game.h"
#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "core/TextureSettings.h"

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
  sendNotification(ShowScreenNote("MapScreen"));
  sendNotification(ShowPopupNote("BottomPopup", {{"text", message}, {"delay", 3000}}));
  Game::loopSound().playLoop(SoundEnum::MAP_CHAMPION, Constants::SOUND_VOLUME, 1000, true);
}

}  // namespace quorbel
