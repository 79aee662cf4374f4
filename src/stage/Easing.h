#pragma once

#include <string>

namespace quorbel {

// Easings by name: the standard ones of the display framework, and those registered at start-up. An unknown
// name is linear and logged.
using Easing = double (*)(double ratio);
Easing easing(const std::string& name);
void registerEasing(const std::string& name, Easing easing);

}  // namespace quorbel
