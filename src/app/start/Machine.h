#pragma once

#include "app/Options.h"

namespace quorbel {

// Opens what the program runs on: files, clock, window, graphics, sound, and the measures taken from them.
// Returns false, with a line on the error output, when the game can't run. If a game already runs on this
// data folder, it is handed the links, and this program ends.
bool openMachine(const Options& options);
void closeMachine();  // pictures and sounds may still be released afterwards

}  // namespace quorbel
