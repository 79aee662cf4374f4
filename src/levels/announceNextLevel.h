#pragma once

namespace quorbel {

// The way on from this level is open, won or bought: tells the news, and for one level the social network.
void announceNextLevel(int position);

}  // namespace quorbel
