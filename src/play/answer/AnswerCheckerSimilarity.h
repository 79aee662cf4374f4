#pragma once

#include "play/answer/AnswerCheckerText.h"

namespace quorbel::answers {

// How many letters two texts share: those of their longest common run, then the same to its left and to its
// right. Swapped texts can share another number.
size_t similarText(View first, View second);

// Whether at least 76 of 100 letters are shared. Two empty texts are similar.
bool areSimilar(View first, View second);

// The least number of letters to insert, delete or exchange to make one text of the other.
size_t levenshtein(View first, View second);

// Empties filler words ("c'est", "numéro", "siècle", "années") and what resembles them.
Text removeWord(const Text& text);

// Shortens units and titles, and what resembles them.
Text replaceUnits(const Text& text);

}  // namespace quorbel::answers
