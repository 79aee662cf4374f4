#pragma once

namespace quorbel {

// What lives beside the screens from the launch on: synchronisation with the server, the shop, reminders.
// Without the server's record of the player, the one of this device counts.
void wakeManagers(bool recordReceived);

}  // namespace quorbel
