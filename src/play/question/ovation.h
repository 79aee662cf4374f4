#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// Lets the audience rise from the floor, behind everything on the screen, and sit down again. The greater the
// joy (up to 1), the higher it rises.
void ovation(Sprite& screen, double floor, double joy);

}  // namespace quorbel
