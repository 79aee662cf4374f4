#include "core/ToMap.h"

#include "core/Core.h"
#include "core/Game.h"
#include "core/MainScreens.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"

namespace quorbel {

namespace {

void show(Params params, bool savePrevScreenToStack) {
  Core::sendNotification(ShowScreenNote(MainScreens::MAP, std::move(params), true, savePrevScreenToStack));
}

}  // namespace

void ToMap::enter(Params params, bool savePrevScreenToStack) {
  show(std::move(params), savePrevScreenToStack);
  Game::playMusic(SoundEnum::GALLERY_SUPERCHAMP);
}

void ToMap::returnFromGame(Params params) {
  Game::fxSound().stopAll();  // but not the screen's slide
  show(std::move(params), true);
  Game::playMusic(SoundEnum::MAP_CHAMPION);
}

}  // namespace quorbel
