#pragma once

#include "play/answer/AnswerCheckerText.h"

// Numbers among words in small letters without accents.
namespace quorbel::answers {

// Whether a word begins with a digit, like "14" and "1er".
bool isNumber(const Text& word);

// Whether a word is a number or part of one: "14", "quatorze", "xiv".
bool isNumeral(const Text& word);

// Only the numbers among the words.
Words numbersIn(Words words);

// The same words with each number in digits: "louis quatorze" and "louis xiv" both become "louis 14".
Words withDigits(const Words& words);

}  // namespace quorbel::answers
