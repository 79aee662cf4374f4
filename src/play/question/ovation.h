#pragma once

#include "stage/Sprite.h"

namespace quorbel {

// The audience rises from the floor behind all that stands on the screen, higher for more joy (up to 1), and
// sits down again.
void ovation(Sprite& screen, double floor, double joy);

}  // namespace quorbel
