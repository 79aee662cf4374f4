#pragma once

#include "core/Params.h"

namespace quorbel {

// What the map can be shown with (MainScreens::MAP).
struct MapParams {
  // It opens the level to play, the one that has just been won or bought, or the champion who comes next.
  static constexpr Param<bool> OPEN_ACTUAL_SCREEN{"openActualScreen"}, OPEN_NEXT_LEVEL{"openNextLevel"},
      OPEN_NEXT_CHAMPION{"openNextChampion"};
  static constexpr Param<bool> OPEN_MULTIPLAYER_GAME{"openMultiplayerGame"};  // offers another duel
  static constexpr Param<int> LEVEL{"leveIndexWithAnimation"};                // a position: it slides there
  static constexpr Param<int> SETUP_FOR_TUTORIAL{"setupforTutorial"};  // a moment of its map controller
};

}  // namespace quorbel
