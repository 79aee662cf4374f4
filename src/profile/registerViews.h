#pragma once

namespace quorbel {

// Registers the screens and popups of the profile and the settings by name.
void registerProfileViews();

}  // namespace quorbel
