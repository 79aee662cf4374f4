#include "tutorial/LaunchTutorialCommand.h"

#include "core/GameTypeEnum.h"
#include "core/MainScreens.h"
#include "core/MapParams.h"
#include "core/Music.h"
#include "core/NavigationNotes.h"
#include "core/SoundEnum.h"
#include "notes/GameNotes.h"
#include "tutorial/Phase.h"
#include "tutorial/Tutorial.h"
#include "tutorial/TutorialMapScreenController.h"

namespace quorbel {

namespace {
constexpr int FIRST_LEVEL = 1, FIRST_CHAMPION = 0;
}

// The first phases are the slots of the first champion.
void LaunchTutorialCommand::execute() {
  const int phase = Tutorial::instance().phase();
  if (phase < Phase::FIRST_DUEL)
    return sendNotification(StartGameNote(GameTypeEnum::QUESTION, FIRST_LEVEL, FIRST_CHAMPION, phase));
  sendNotification(ShowScreenNote(
      MainScreens::MAP, {MapParams::SETUP_FOR_TUTORIAL(TutorialMapScreenController::S_BEFOR_APPEAR)}));
  Music::play(SoundEnum::MAP_CHAMPION);
}

}  // namespace quorbel
