#pragma once

namespace quorbel {

// Starts what works beside the screens from the launch on: synchronisation with the server, the shop,
// reminders. When the server's record of the player wasn't received, the one on this device counts.
void wakeManagers(bool recordReceived);

}  // namespace quorbel
