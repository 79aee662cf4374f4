#pragma once

#include "play/answer/AnswerCheckerText.h"

// Whether a typed text may be meant for a right one. Both are in small letters, without accents and blanks.
namespace quorbel::answers {

// Whether the typed text looks as if somebody had only heard the right one.
bool soundsLike(const Text& typed, const Text& right);

// Whether the typed text differs from the right one only by slips of the thumb, at most `room` of them.
bool hasFewSlips(const Text& typed, const Text& right, size_t room);

// Whether a word is the right one, or may be meant for it because one of the two functions above says so.
bool isSpelt(const Text& typed, const Text& right);

}  // namespace quorbel::answers
