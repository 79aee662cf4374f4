#pragma once

namespace quorbel {

// What lives beside the screens from the launch on: synchronisation with the server, the shop, reminders.
// Without the server's record of the player, the one of this device counts.
void wakeManagers(bool recordReceived);

// The player's identity speaks to the parts of the game that stand beside the server link.
void linkIdentity();

// ... and so do the news, the duels between players and the tutorial.
void linkNews();
void linkDuels();
void linkTutorial();

}  // namespace quorbel
