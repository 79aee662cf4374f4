#pragma once

#include "device/Database.h"

namespace quorbel {

// Remembers which questions the player has seen when newer content comes, where they may have other numbers.
// Call it before the newer content replaces the working copy: if the game is killed in between, either of
// them is complete.
struct ShownLists {
  static void takeAlong(Database& newer, Database::OnError failed);  // from the closed working copy
};

}  // namespace quorbel
