#pragma once

#include "play/answer/AnswerCheckerText.h"

// The tests of AnswerChecker for special kinds of answers. The right answer comes first, the typed one
// second.
namespace quorbel::answers {

bool isUneAnswer(const Text& right, const Text& typed);
bool isZeroAnswer(const Text& right, const Text& typed);
bool isWorldWar1(const Text& text);
bool isWorldWar2(const Text& text);

// Whether the right answer has a word that is easily taken for another, such as "Islande" for "Irlande"; then
// isCloserGoodAnswer judges.
bool isInCloseTab(const Text& right);
bool isCloserGoodAnswer(const Text& right, const Text& typed);

// Whether both name the same decade, in whichever way.
bool checkDecade(const Text& right, const Text& typed);

// Whether the right answer names a month or holds a fraction or a date with strokes.
bool isDateFraction(const Text& right);

// Whether both hold the same digits and their other words match, one by one.
bool compareNumeric(const Text& right, const Text& typed);

// The names in a text: its words with a capital and a small letter at their start.
Words getNoun(const Text& text);

bool hasLinkWord(const Text& right);

}  // namespace quorbel::answers
