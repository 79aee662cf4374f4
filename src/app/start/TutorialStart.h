#pragma once

#include "app/Options.h"

namespace quorbel {

// Puts the player into the phase of the tutorial that the options ask for, with what he would have won by
// then. Called before anything is read. A script plays with the tutorial complete, unless its options ask for
// a phase or its player has begun the tutorial already.
void prepareTutorial(const Options& options);

}  // namespace quorbel
