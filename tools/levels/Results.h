#pragma once

#include <string>

namespace quorbel {

// Does what a line says and prints what has come of it:
//   2 0 3 +5   level 2, champion 0, slot 3: an answer for 5 points (0 to 5)
//   2 0 6 +1   the duel against that champion: won, or lost with +0
//   2 6 +1     the duel against the level's super champion
//   win 2      all of level 2
//   buy        the next level
//   reset      everything begins anew
// Returns false when it doesn't understand the line, or when the game wouldn't offer this now.
bool play(const std::string& line);

}  // namespace quorbel
