#pragma once

#include <string>

#include "play/answer/AnswerCheckerText.h"

// Compares what somebody typed with one of the question's answers.
namespace quorbel::answers {

// Whether both texts say the same and differ in no more than accents, capitals, signs, little words and
// blanks, or in how a number is written.
bool areSame(const std::string& typed, const std::string& answer);

// Whether the typed text is the answer with a slip, or written as it sounds.
bool areSpeltAlike(const std::string& typed, const std::string& answer);

// Whether the typed words are those of a right answer, or enough of them.
bool means(const std::string& typed, const std::string& right);

// Whether the words have what names the answer, its first word or a capital one: "Vinci" names Léonard de
// Vinci, but "à coudre" doesn't name "fil à coudre".
bool haveNameOf(const Words& words, const std::string& right);

// Whether `all` has each of the words in `some`, in any order.
bool holds(Words all, Words some);

// Whether a word is a title or an initial, which may stand before a name without making it another one.
bool isTitle(const Text& word);

}  // namespace quorbel::answers
