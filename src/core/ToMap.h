#pragma once

#include "core/Params.h"

namespace quorbel {

// Leads to the map, with the music for the way there. `params` are for the map (see MapParams).
struct ToMap {
  // From the title, the sign-up or a purchase. If `savePrevScreenToStack` is false, the way back skips that
  // screen.
  static void enter(Params params = {}, bool savePrevScreenToStack = true);
  static void returnFromGame(Params params = {});  // stops the sounds of the game
};

}  // namespace quorbel
