#pragma once

#include "play/answer/AnswerCheckerText.h"

// A single word, in small letters without accents.
namespace quorbel::answers {

// Whether it is another as somebody writes who has only heard it.
bool soundsLike(const Text& typed, const Text& right);

// Whether it is another but for so many slips of the thumb.
bool hasFewSlips(const Text& typed, const Text& right, size_t room);

// Whether it may be meant for another: for one of the two reasons above, or a lost apostrophe.
bool isSpelt(const Text& typed, const Text& right);

}  // namespace quorbel::answers
