#pragma once

#include "play/answer/AnswerCheckerText.h"

// Whether a typed text may be meant for a right one. Both are in small letters, without accents and blanks.
namespace quorbel::answers {

// Whether it is written as somebody does who has only heard the right one.
bool soundsLike(const Text& typed, const Text& right);

// Whether the thumbs slipped, as often as there is room for.
bool hasFewSlips(const Text& typed, const Text& right, size_t room);

// Whether a word is meant for another, for one of these two reasons.
bool isSpelt(const Text& typed, const Text& right);

}  // namespace quorbel::answers
