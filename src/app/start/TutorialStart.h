#pragma once

#include "app/Options.h"

namespace quorbel {

// Before anything is read: puts the player into the phase of the tutorial that the options ask for, with what
// he would have won by then. A script plays with the tutorial complete unless it asks for a phase or goes on
// in one.
void prepareTutorial(const Options& options);

}  // namespace quorbel
