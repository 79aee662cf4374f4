#pragma once

namespace quorbel {

// Registers the screens and popups of the tutorial by name.
void registerTutorialViews();

}  // namespace quorbel
