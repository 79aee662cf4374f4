#pragma once

#include "app/Options.h"

namespace quorbel {

// Opens what the program runs on: files, clock, window, graphics, sound, and the measures taken from them.
// False, with a line on the error output, when no picture can be shown.
bool openMachine(const Options& options);
void closeMachine();  // pictures and sounds may be let go later

}  // namespace quorbel
