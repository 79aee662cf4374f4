#pragma once

namespace quorbel {

// Registers the screens that end duels between players.
void registerDuelResultViews();

}  // namespace quorbel
