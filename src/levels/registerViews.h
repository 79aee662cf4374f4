#pragma once

namespace quorbel {

// Registers the screens and popups of the map by name.
void registerLevelViews();

}  // namespace quorbel
