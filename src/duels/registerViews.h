#pragma once

namespace quorbel {

// Registers the screens and popups of duels and missions by name.
void registerDuelViews();

}  // namespace quorbel
