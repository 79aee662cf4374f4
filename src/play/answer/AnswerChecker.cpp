/*
 * Decides whether a typed answer counts as a given right one. judge() keeps both raw texts and
 * trimmed copies; judgeKinds() tries the tests for certain kinds of answer, some of which refuse
 * at once, and judgeKeys() compares what is left in looser ways. The first test that can tell
 * settles the verdict, so their order is part of the rules.
 */
#include "play/answer/AnswerChecker.h"

#include <algorithm>
#include <optional>

#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerRecognisers.h"
#include "play/answer/AnswerCheckerSimilarity.h"

namespace quorbel {

using namespace answers;

namespace {

using Step = AnswerChecker::Step;
using Verdict = AnswerChecker::Verdict;

// A name that ends in a letter which is no numeral.
bool exceptionRoman(const Text& right) { return right == u"Morvelt X"; }

// "Louis XIV" becomes "Louis 14", so that digits can be compared with numerals. The first test
// accepts without looking at the similarity of the words; after it, numbers that don't agree
// refuse the answer before the word tests run.
bool judgeRoman(const Text& right, const Text& typed) {
  const Text r = convertRomanToNumbers(right), t = convertRomanToNumbers(typed);
  if (compareNumeric(r, replaceCaracNumber(typed))) return true;
  if (!compareNumeric(r, t)) return false;
  const auto key = [](const Text& text) { return preprocessString(text); };
  return areSimilar(key(r), key(t)) || areSimilar(key(removeWord(t)), key(removeWord(r))) ||
         areSimilar(key(replaceCaracNumber(t)), key(replaceCaracNumber(r)));
}

// The tests that know a kind of answer: equal texts, numbers, wars, names easily confused, dates.
// Leaves month names in right and typed as numbers for the tests that follow.
std::optional<Verdict> judgeKinds(const Text& R, const Text& T, Text& right, Text& typed) {
  // Later steps rely on this: judgeKeys() reads the last character of T.
  if (right.empty() || typed.empty()) return Verdict{false, Step::Empty};
  if (right == typed) return Verdict{true, Step::Same};
  if (removeUppercase(right) == removeUppercase(typed)) return Verdict{true, Step::SameButForCase};
  if (isUneAnswer(R, T)) return Verdict{true, Step::One};
  if (isZeroAnswer(R, T)) return Verdict{true, Step::Zero};
  // For the wars and the close names a no is final too, or the tolerant tests below might accept
  // the other war.
  if (isWorldWar1(R)) return Verdict{isWorldWar1(T), Step::FirstWorldWar};
  if (isWorldWar2(R)) return Verdict{isWorldWar2(T), Step::SecondWorldWar};
  if (isInCloseTab(R)) return Verdict{isCloserGoodAnswer(R, T), Step::CloseNames};

  const bool romanRight = hasRomanNumber(right);
  // Slips are forgiven only where the right answer holds no number, as one wrong character would
  // make another number.
  if (!hasNumericChar(right) && !romanRight && areSimilar(right, typed)) return Verdict{true, Step::FewSlips};
  if ((romanRight || hasRomanNumber(typed)) && !exceptionRoman(R))
    return Verdict{judgeRoman(right, typed), Step::RomanNumerals};
  // Equal texts were accepted above, so two numbers that get here are refused: "07" doesn't pass
  // for "7".
  if (isNumeric(right) && isNumeric(typed)) return Verdict{right == typed, Step::Numbers};
  if (checkDecade(right, typed)) return Verdict{true, Step::Decade};

  right = replaceMonth(right);
  typed = replaceMonth(typed);
  if (hasNumericChar(right) && hasNumericChar(typed) && !isDateFraction(R))
    return Verdict{compareNumeric(right, typed), Step::NumbersWithWords};

  // With digits on both sides, only a date fraction gets this far.
  const Text r = replaceOnce(removeSpecialChar(R), u" ", u""),
             t = replaceOnce(removeSpecialChar(T), u" ", u"");
  if (isNumeric(r) && isNumeric(t)) return Verdict{r == t, Step::PunctuatedNumbers};
  return {};
}

// The tests that compare keys, from all of both texts down to one word for a name.
Verdict judgeKeys(const Text& R, const Text& T, const Text& right, const Text& typed) {
  const auto key = [](const Text& text) { return preprocessString(text); };
  if (areSimilar(key(right), key(typed))) return {true, Step::Key};
  if (areSimilar(key(replaceUnits(right)), key(replaceUnits(typed)))) return {true, Step::KeyWithUnits};
  const Text withoutFillers = key(removeWord(R)), typedWithoutFillers = key(removeWord(T));
  if (areSimilar(withoutFillers, typedWithoutFillers)) return {true, Step::KeyWithoutFillers};

  // One word may stand for all, unless the answer joins several things.
  const Words names = hasNumericChar(right) ? Words() : getNoun(right);
  Words single;
  // With two names, up to three typed words are tried singly; a longer text isn't searched for one
  // fitting word.
  if (const Words words = split(T); !hasLinkWord(R) && words.size() <= names.size() + 1)
    std::ranges::transform(words, std::back_inserter(single), key);
  const auto inSingle = [&](const Text& text) {
    return std::ranges::any_of(single, [&](const Text& word) { return areSimilar(text, word); });
  };
  if (!names.empty()) {
    // Joins each name with the last one: a, b, c gives ac, bc and cc, so a middle name may be
    // missing.
    for (const Text& name : names)
      if (areSimilar(key(name + names.back()), typedWithoutFillers)) return {true, Step::Surname};
    // Numerals are kept, or a last word made of their letters would turn into a number.
    const Text surname = preprocessString(names.back(), Roman::Keep);
    if (!hasLinkWord(R) && (areSimilar(surname, typedWithoutFillers) || inSingle(surname)))
      return {true, Step::Surname};
  }

  if (!isRomanNumber(T.back()) && areSimilar(withoutFillers, key(T))) return {true, Step::KeyAgainstFillers};
  const Text whole = key(R);
  Text reversed;
  // "tour de pise" becomes "pisedetour", without blanks like a key.
  for (const Text& word :
       split(removeDoubleSpaces(removeSpecialChar(removePrefix(removeUppercase(removeAccent(T)))))))
    reversed = word + reversed;
  if (areSimilar(whole, reversed)) return {true, Step::OtherOrder};
  if (areSimilar(whole, key(replaceCaracNumber(T)))) return {true, Step::KeyboardDigits};
  if (inSingle(whole)) return {true, Step::OneWord};
  return {false, Step::NothingFits};
}

}  // namespace

Verdict AnswerChecker::judge(const std::string& typedText, const std::string& rightText) {
  const Text R = fromUtf8(rightText), T = fromUtf8(typedText);
  Text right = trim(R), typed = trim(T);
  if (const std::optional<Verdict> verdict = judgeKinds(R, T, right, typed)) return *verdict;
  return judgeKeys(R, T, right, typed);
}

bool AnswerChecker::isValidAnswer(const std::string& typed, const std::string& right) {
  return judge(typed, right).accepted;
}

bool AnswerChecker::isWrongSquareAnswers(const std::string& typed,
                                         const std::vector<std::string>& wrongAnswers) {
  // Only case and outer blanks are ignored: "verdon " matches "Verdon", but a slip doesn't.
  const auto folded = [](const std::string& text) { return trim(removeUppercase(fromUtf8(text))); };
  return std::ranges::count(wrongAnswers, folded(typed), folded) > 0;
}

}  // namespace quorbel
