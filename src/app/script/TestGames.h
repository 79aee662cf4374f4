#pragma once

#include <string>

namespace quorbel {

// Starts any type of game at once, whatever the player has reached: "Duel", "Super", "Défense", "Attaque" or
// "Mission", at a position of the map against the champion of that index. False when there is no such game.
bool startTestGame(const std::string& label, int position, int champion);

}  // namespace quorbel
