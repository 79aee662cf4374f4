#pragma once

namespace quorbel {

// Puts the services of this system behind the interfaces that derive from SystemService. The game calls it
// first of all when it starts. Each system has its own version, in a folder with the system's name.
void useSystem();

}  // namespace quorbel
