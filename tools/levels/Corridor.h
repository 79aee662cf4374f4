#pragma once

namespace quorbel {

// Prints the pages of the map as the player finds them now.
void printCorridor();

}  // namespace quorbel
