#pragma once

#include <cstdint>

#include "play/answer/AnswerCheckerText.h"

// The forms in which French answers write numbers.
namespace quorbel::answers {

bool hasNumericChar(const Text& text);
// All digits of a text, joined.
Text fetchNumbers(const Text& text);
// Whether a text reads as a whole number other than zero, or is "0" itself.
bool isNumeric(const Text& text);

// The French words of a whole number; a negative one reads as zero.
Text numberToLetters(int32_t number);
Text convertNumbersToLetters(const Text& text);
// Ordinals become cardinals: "troisieme" is "trois", "20e" is "20".
Text convertRangToLetter(const Text& text);
// "1/2" is "demi", "1/4" is "quart". Puts a space before and after the text.
Text convertFractions(const Text& text);

// The first word made of Roman digits, with or without a final "e". Ordinary words qualify too: "vie" is
// "vi".
Text getFirstRomanNumber(const Text& text);
bool isRomanNumber(char16_t letter);
bool hasRomanNumber(const Text& text);
int romanToInt(const Text& text);
// Drops small words, then writes Roman numerals in digits.
Text convertRomanToNumbers(const Text& text);

}  // namespace quorbel::answers
