#pragma once

namespace quorbel {

// There aren't enough credits for what the player wants, which costs so many (0: a game): the popup says how
// to get more.
void showMoreQuestionPopup(int needCredits = 0);

}  // namespace quorbel
