#pragma once

namespace quorbel {

// Registers the popups of the interface kit by name.
void registerUiViews();

}  // namespace quorbel
