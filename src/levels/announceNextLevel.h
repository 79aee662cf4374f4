#pragma once

namespace quorbel {

// Called when the player may go on from this level because he has won or bought the next one. It adds that to
// his news, and reports the third level to the social network.
void announceNextLevel(int position);

}  // namespace quorbel
