#pragma once

#include <string>

namespace quorbel {

// Says how far a movement has come after a part of its time, both from 0 to 1. Easings are known by their
// names: the standard ones, and those that are registered when the game starts. An unknown name is logged and
// gives an even movement.
using Easing = double (*)(double ratio);
Easing easing(const std::string& name);
void registerEasing(const std::string& name, Easing easing);

}  // namespace quorbel
