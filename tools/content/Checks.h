#pragma once

#include "Mistakes.h"

namespace quorbel::content {

// Ids used twice or pointing at nothing. What repeats an id is taken out of the content.
void checkIds(Content& content, Mistakes& mistakes);

// Each question by itself: lengths, answers that the referee would judge otherwise, questions asked twice.
void checkQuestions(const Content& content, Mistakes& mistakes);

// Nobody wins by always taking the larger number, or one from the middle.
void checkNumbers(const Content& content, Mistakes& mistakes);

// Every draw that the game can make finds enough to give.
void checkDraws(const Content& content, Mistakes& mistakes);

}  // namespace quorbel::content
