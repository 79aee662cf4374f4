#pragma once

namespace quorbel {

// Registers the screens and popups of the badges by name.
void registerAchievementViews();

}  // namespace quorbel
