#pragma once

#include <string>
#include <vector>

#include "play/answer/AnswerCheckerText.h"

namespace quorbel::answers {

// Reads a text as somebody would who only cares what it says: as words in small letters, without accents,
// signs and articles, and with all numbers in digits. "Louis quatorze" and "C'est Louis XIV." are both "louis
// 14". A misspelt word becomes the word that was probably meant, if one of the `known` texts has it.
Words read(const std::string& text, const std::vector<std::string>& known = {});

// Words in one run: blanks are easily lost, or put where none belongs.
Text joined(const Words& words);

// All letters and signs of a text in one run, articles too: "lemans" for "Le Mans".
Text lettersOf(const std::string& text);

// The answer itself, without the words that lead to it or that the question says: "Vénus" for "C'est la
// planète Vénus" where a planet is asked for. Empty if nothing else was typed.
std::string answerIn(const std::string& typed, const std::string& question);

}  // namespace quorbel::answers
