#pragma once

#include "play/question/QuestionGameLayout.h"

namespace quorbel {

// Lets everybody in the studio react to an answer: the audience, the player and his rival.
void studioReaction(Sprite& screen, const QuestionGameLayout& layout, int answerType, bool isRight);

}  // namespace quorbel
