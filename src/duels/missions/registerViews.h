#pragma once

namespace quorbel {

// Registers the screens and popups of missions by name.
void registerMissionViews();

}  // namespace quorbel
