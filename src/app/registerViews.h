#pragma once

namespace quorbel {

// Registers every screen and popup of the game: each subsystem has a function for its own.
void registerViews();

}  // namespace quorbel
