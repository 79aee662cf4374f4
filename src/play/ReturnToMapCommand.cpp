/*
 * Unloads the game's textures, returns to the map and only then sends the popup note, so that the
 * message is asked for last.
 */
#include "play/ReturnToMapCommand.h"

#include "core/InGameTextureManager.h"
#include "core/NavigationNotes.h"
#include "core/ToMap.h"
#include "ui/popups/BottomPopup.h"

namespace quorbel {

void ReturnToMapCommand::execute(const std::string& message) {
  InGameTextureManager::inst().unload();
  ToMap::returnFromGame();
  sendNotification(ShowPopupNote(BottomPopup::NAME, {BottomPopup::TEXT(message), BottomPopup::STAYS(3000)}));
}

}  // namespace quorbel
