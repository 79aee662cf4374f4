#pragma once

#include "play/question/QuestionGameLayout.h"

namespace quorbel {

// Everybody in the studio takes an answer to heart: the hall and its audience, the player and his rival.
void studioReaction(Sprite& screen, const QuestionGameLayout& layout, int answerType, bool isRight);

}  // namespace quorbel
