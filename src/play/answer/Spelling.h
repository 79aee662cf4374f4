#pragma once

#include <string>

#include "play/answer/AnswerCheckerText.h"

namespace quorbel::answers {

// How far a text may be from another and still be meant for it: a slip of the thumb or two, or written as it
// sounds.

// The words that count, without accents, capitals and signs.
Text folded(const Text& text);
Text folded(const std::string& text);

// Whether one of the words, or each of some, is spelt like one of the others.
bool has(const Words& words, const Text& word);
bool holds(Words all, const Words& some);  // each of its own

// Whether two texts differ in accents, capitals and the gaps between words only, like "lelion" and "Le lion".
bool haveSameLetters(const std::string& typed, const std::string& right);

// Texts of less than three letters are too close to others.
bool isSpeltLike(const std::string& typed, const std::string& right);
bool isSpeltLike(const Text& typed, const Text& right);

// Whether one text has all words of the other, each spelt like it.
bool haveSameWords(const std::string& typed, const std::string& right);

}  // namespace quorbel::answers
