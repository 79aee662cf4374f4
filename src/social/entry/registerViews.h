#pragma once

namespace quorbel {

// Registers the popups that lead into duels between players.
void registerDuelEntryViews();

}  // namespace quorbel
