#include "core/ToMap.h"

#include "core/Core.h"
#include "core/Game.h"
#include "core/MainScreens.h"
#include "core/MapParams.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"

namespace quorbel {

namespace {

void show(Params params, bool savePrevScreenToStack) {
  Core::sendNotification(ShowScreenNote(MainScreens::MAP, std::move(params), true, savePrevScreenToStack));
}

}  // namespace

void ToMap::enter(Params params, bool savePrevScreenToStack) {
  const bool opensLevel = params.get(MapParams::OPEN_ACTUAL_SCREEN);
  show(std::move(params), savePrevScreenToStack);
  Music::play(opensLevel ? SoundEnum::MAP_CHAMPION : SoundEnum::GALLERY_SUPERCHAMP);
}

void ToMap::returnFromGame(Params params) {
  Game::fxSound().stopAll();  // but not the screen's slide
  show(std::move(params), true);
  Music::play(SoundEnum::MAP_CHAMPION);
}

}  // namespace quorbel
