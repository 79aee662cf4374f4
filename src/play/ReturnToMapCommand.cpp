#include "play/ReturnToMapCommand.h"

#include "core/Game.h"
#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "notes/ToMap.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

void ReturnToMapCommand::execute(std::any message) {
  Game::fxSound().stopAll();
  Game::loopSound().stopAll();
  InGameTextureManager::inst().unload();
  ToMap::returnFromGame();
  sendNotification(
      ShowPopupNote(BottomPopup::NAME, {{"text", std::any_cast<std::string>(message)}, {"delay", 3000}}));
}

}  // namespace quorbel
