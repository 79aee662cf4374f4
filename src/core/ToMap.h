#pragma once

#include "core/Params.h"

namespace quorbel {

// The ways to the map, each with its music. `params` are those of the map screen.
struct ToMap {
  // From the title, the sign-up or a purchase; that screen may be left off the way back.
  static void enter(Params params = {}, bool savePrevScreenToStack = true);
  static void returnFromGame(Params params = {});  // whose sounds end
};

}  // namespace quorbel
