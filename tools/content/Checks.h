#pragma once

#include "Mistakes.h"

namespace quorbel::content {

// Finds ids that are used twice or point at nothing. What repeats an id is taken out of the content.
void checkIds(Content& content, Mistakes& mistakes);

// Checks each question by itself: its lengths, answers that the game would judge otherwise, and
// whether it is asked twice.
void checkQuestions(const Content& content, Mistakes& mistakes);

// Checks that nobody wins by always taking the larger number, or one from the middle.
void checkNumbers(const Content& content, Mistakes& mistakes);

// Checks that there is enough for every draw of questions and quizzes that the game can make.
void checkDraws(const Content& content, Mistakes& mistakes);

}  // namespace quorbel::content
