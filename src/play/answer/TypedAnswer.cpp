#include "play/answer/TypedAnswer.h"

#include <algorithm>
#include <cctype>
#include <ranges>

#include "play/answer/AnswerChecker.h"
#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerSimilarity.h"
#include "play/answer/Counts.h"
#include "play/answer/Names.h"
#include "play/answer/Spelling.h"

namespace quorbel {

using namespace answers;

namespace {

// Quotation marks, and the blanks that French puts inside them.
constexpr std::string_view quotes[] = {"«", "»", "“", "”", "\"", "\u00A0", "\u202F"};

// What people write before the answer itself.
constexpr std::string_view openings[] = {
    "c'est ",        "c’est ",     "c est ",   "ce sont ", "il est ", "elle est ",
    "une paire de ", "il y en a ", "environ ", "à ",       "À ",      "a "};

// The answer in what was typed: dictation ends it like a sentence, and so do two blanks on many keyboards.
// A mark alone may be the answer itself.
std::string withoutFrame(const std::string& typed) {
  std::string answer = typed;
  for (std::string_view quote : quotes)
    for (size_t at; (at = answer.find(quote)) != std::string::npos;) answer.replace(at, quote.size(), " ");
  answer.erase(answer.find_last_not_of(" .,!?") + 1);
  if (answer.empty()) return typed;
  answer.erase(0, answer.find_first_not_of(' '));
  const char first = static_cast<char>(std::tolower(static_cast<unsigned char>(answer[0])));
  for (std::string_view opening : openings)
    if (first == opening[0] && answer.substr(1).starts_with(opening.substr(1)))
      return withoutFrame(answer.substr(opening.size()));
  return answer;
}

bool isSame(const std::string& first, const std::string& second) {
  const Text key = preprocessString(fromUtf8(first));
  return first == second || haveSameLetters(first, second) ||
         (!key.empty() && key == preprocessString(fromUtf8(second)));
}

int numberOfName(const std::string& text) { return NumberedName(text).number; }

bool isLetter(char c) { return std::isalpha(static_cast<unsigned char>(c)) != 0; }

// "N2" sounds like "néon" and "O2" is in "CO2", but formulas and names like K2 are exact.
bool isFormula(const std::string& text) {
  return text.size() < 4 && isLetter(text[0]) && hasNumericChar(fromUtf8(text));
}

// Not a numeral, though the referee sees one in "Lille".
bool isWord(const std::string& text) {
  return text.find(' ') == std::string::npos && numberOfName("n " + text) == 0;
}

// The referee takes any text for right that has three letters of four in common with it, the article's
// included: "Une poire" would be "Une pomme". It also counts capitals and accents among the slips, which
// leaves none for the "benzena" of "Benzema".
bool isNear(const std::string& typed, const std::string& right) {
  if (isFormula(right)) return isSame(typed, right);
  if (haveSameLetters(typed, right)) return true;
  if (isNumber(right) && numbersIn(typed).empty()) {
    // Who forgets to shift the keys of the digits writes "é" for 2.
    const bool areKeys = std::ranges::none_of(typed, isLetter);
    return areKeys ? AnswerChecker::isValidAnswer(typed, right) : isSpeltLike(typed, right);
  }
  const NumberedName name(right), typedName(typed);
  if (name.number > 0 && typedName.number == name.number && isSpeltLike(typedName.name, name.name))
    return true;
  const auto [accepted, step] = AnswerChecker::judge(typed, right);
  const bool hasNumbers = hasNumericChar(fromUtf8(typed + right));
  if (step == AnswerChecker::Step::RomanNumerals && !accepted && isWord(typed) && isWord(right))
    return isSpeltLike(typed, right);
  if (step == AnswerChecker::Step::NothingFits) return !hasNumbers && isSpeltLike(typed, right);
  const bool areCounts = hasNumericChar(fromUtf8(typed)) && !numbersIn(right).empty();
  const bool isKnown = step < AnswerChecker::Step::CloseNames || areCounts || countSame(typed, right);
  return accepted && (isKnown || haveSameWords(typed, right));
}

}  // namespace

bool TypedAnswer::isWrong(const std::string& typed) const {
  return AnswerChecker::isWrongSquareAnswers(typed, wrong_) ||
         (std::ranges::any_of(wrong_, [&](const std::string& wrong) { return isSame(typed, wrong); }) &&
          !isSameAsRight(typed));
}

// Who may be called "Richard" alone isn't Richard III when another number stands among the right answers.
bool TypedAnswer::hasOtherNumber(const std::string& typed) const {
  const int number = numberOfName(typed);
  return number > 0 && std::ranges::any_of(right_, numberOfName) &&
         std::ranges::count(right_, number, numberOfName) == 0;
}

bool TypedAnswer::isSameAsRight(const std::string& typed) const {
  return std::ranges::any_of(right_, [&](const std::string& right) { return isSame(typed, right); });
}

// "La marre" is la mare when that stands among the wrong ones, and not la marée.
bool TypedAnswer::isNearerToWrong(const std::string& typed) const {
  const Text letters = folded(typed);
  const auto distance = [&](const std::string& text) { return levenshtein(letters, folded(text)); };
  const auto nearest = [&](const Texts& texts) {
    return std::ranges::min(texts | std::views::transform(distance));
  };
  return !wrong_.empty() && nearest(wrong_) <= letters.size() / 5 && nearest(wrong_) < nearest(right_);
}

const std::string* TypedAnswer::meaning(const std::string& typed) const {
  const std::string answer = withoutFrame(typed), rest = AnswerChecker::withoutWordsOf(question_, answer);
  if (answer.empty() || isWrong(typed) || isWrong(answer) || hasOtherNumber(answer)) return nullptr;
  const bool isSaid = trim(removePrefix(removeUppercase(fromUtf8(rest)))).empty();  // but for an article
  if (countsOtherwise(answer, right_)) return nullptr;  // "c'est 40" sounds much like "quarante-deux"
  // "Le chat" is no answer to "Comment s'appelle le petit du chat ?", however near it is to "chaton".
  if (isSaid && !isSameAsRight(answer)) return nullptr;

  const std::string& named = rest.empty() ? answer : rest;
  if (numberOfName(named) == 0 && std::ranges::any_of(right_, [&](const std::string& right) {
        return areNamesakes(named, right, right_);
      }))
    return nullptr;

  const auto isMeant = [&](const std::string& right) {
    return std::ranges::any_of(
        std::initializer_list<std::string>{typed, answer, rest, withoutTitle(answer)},
        [&](const std::string& reading) { return isNear(reading, right) && !isWrong(reading); });
  };
  const auto found = std::ranges::find_if(right_, isMeant);
  return found != right_.end() && !isNearerToWrong(answer) ? &*found : nullptr;
}

}  // namespace quorbel
