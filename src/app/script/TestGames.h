#pragma once

#include <string>

namespace quorbel {

// Starts any type of game at once, whatever the player has reached: "Duel", "Super", "Défense", "Attaque" or
// "Mission", on the level at that position and against the champion with that index. Returns false when
// there is no such game.
bool startTestGame(const std::string& label, int position, int champion);

}  // namespace quorbel
