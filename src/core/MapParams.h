#pragma once

#include "core/Params.h"

namespace quorbel {

// Parameters of the map (MainScreens::MAP).
struct MapParams {
  // The map opens the level that the player has reached, the one that has just been won or bought, or the
  // next champion.
  static constexpr Param<bool> OPEN_ACTUAL_SCREEN{"openActualScreen"}, OPEN_NEXT_LEVEL{"openNextLevel"},
      OPEN_NEXT_CHAMPION{"openNextChampion"};
  static constexpr Param<bool> OPEN_MULTIPLAYER_GAME{"openMultiplayerGame"};  // offers another duel
  static constexpr Param<int> LEVEL{"leveIndexWithAnimation"};  // the page to which the map slides
  // TutorialMapScreenController::S_BEFOR_APPEAR prepares the map for the tutorial.
  static constexpr Param<int> SETUP_FOR_TUTORIAL{"setupforTutorial"};
};

}  // namespace quorbel
