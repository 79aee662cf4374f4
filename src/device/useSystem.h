#pragma once

namespace quorbel {

// The first thing a start does: puts what works on this system behind the services' interfaces. Each system
// has its own, in a folder with its name.
void useSystem();

}  // namespace quorbel
