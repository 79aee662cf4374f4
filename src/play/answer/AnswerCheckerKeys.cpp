/*
 * Folds texts into comparable forms by chains of replacements. Each step counts on what the one
 * before has left, so the order of the calls must stay.
 */
#include "play/answer/AnswerCheckerKeys.h"

#include <iterator>

#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerSimilarity.h"

namespace quorbel::answers {

Text replaceMonth(const Text& text) {
  // Kept from word to word: a later month must be spelt better than an earlier one to count.
  size_t nearest = text.size();
  return trimStart(changeWords(text, [&](const Text& word) {
    const Text folded = removeSpecialChar(removeUppercase(removeAccent(word)));
    Text result = word;
    // This ordinal is close to "septembre" in spelling and would risk becoming "09".
    if (folded == u"septieme") return result;
    for (size_t i = 0; i < std::size(months); i++) {
      if (!areSimilar(folded, months[i])) continue;
      const size_t distance = levenshtein(folded, months[i]);
      // After an exact month the distance is 0, and no later word is replaced.
      if (distance >= nearest) continue;
      nearest = distance;
      const int number = static_cast<int>(i) + 1;
      result = {static_cast<char16_t>(u'0' + number / 10), static_cast<char16_t>(u'0' + number % 10)};
    }
    return result;
  }));
}

Text preprocessString(const Text& text, Roman roman) {
  Text key = removeAccent(replaceWords(text));
  if (roman == Roman::Convert) key = convertRomanToNumbers(key);
  key = replaceSpecialPrefix(convertFractions(removeUppercase(key)));
  key = removeWord(replaceWords(removePrefix(removeSpecialChar(key))));
  // Ordinals go before digits: "2eme" becomes "deux", while the other way round would leave
  // "deuxeme".
  key = replaceUnits(convertNumbersToLetters(convertRangToLetter(key)));
  // Blanks go last, as the steps above need separate words.
  return removeLastS(replaceAll(replacePhonetic(key), u" ", u""));
}

Words preprocessString2(const Text& text) {
  const Text words =
      removePrefix(removeSpecialChar(removeUppercase(convertRomanToNumbers(removeAccent(text)))));
  const Text numbers = convertNumbersToLetters(convertRangToLetter(replaceMonth(words)));
  return split(trim(removeDoubleSpaces(replaceUnits(numbers))));
}

}  // namespace quorbel::answers
