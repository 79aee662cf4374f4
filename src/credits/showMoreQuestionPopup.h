#pragma once

namespace quorbel {

// Tells the player how to get more credits, because he hasn't enough for what he wants. That costs
// `needCredits`; 0 means a game.
void showMoreQuestionPopup(int needCredits = 0);

}  // namespace quorbel
