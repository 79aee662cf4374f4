#pragma once

namespace quorbel {

// Every screen and popup of the game, each registered by its own subsystem.
void registerViews();

}  // namespace quorbel
