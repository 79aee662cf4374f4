#include "play/answer/TypedAnswer.h"

#include <algorithm>
#include <cctype>

#include "play/answer/AnswerChecker.h"
#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/Spelling.h"

namespace quorbel {

using namespace answers;

namespace {

// Quotation marks, and the blanks that French puts inside them.
constexpr std::string_view quotes[] = {"«", "»", "“", "”", "\"", "\u00A0", "\u202F"};

// The typewriter's apostrophe, the printed one, or none.
constexpr std::string_view openings[] = {"c'est ", "C'est ", "c’est ",   "C’est ",
                                         "c est ", "C est ", "ce sont ", "Ce sont "};

// The answer in what was typed: dictation ends it like a sentence, and so do two blanks on many keyboards.
// A mark alone may be the answer itself.
std::string withoutFrame(const std::string& typed) {
  std::string answer = typed;
  for (std::string_view quote : quotes)
    for (size_t at; (at = answer.find(quote)) != std::string::npos;) answer.replace(at, quote.size(), " ");
  answer.erase(answer.find_last_not_of(" .,!?") + 1);
  if (answer.empty()) return typed;
  answer.erase(0, answer.find_first_not_of(' '));
  for (std::string_view opening : openings)
    if (answer.starts_with(opening)) return answer.substr(opening.size());
  return answer;
}

bool isSame(const std::string& first, const std::string& second) {
  const Text key = preprocessString(fromUtf8(first));
  return first == second || haveSameLetters(first, second) ||
         (!key.empty() && key == preprocessString(fromUtf8(second)));
}

// The number behind a name, as in "Henri IV", "Ramsès 2" or "François Ier"; 0 if there is none.
int numberOfName(const std::string& text) {
  const Words words = split(trim(removeSpecialChar(removeAccent(removeUppercase(fromUtf8(text))))));
  Text word = words.back();
  if (words.size() < 2 || std::ranges::any_of(words.begin(), words.end() - 1, hasNumericChar)) return 0;
  if (word == u"premier" || word == u"premiere") return 1;
  for (View ending : {u"ere", u"er", u"eme", u"e"}) {
    if (!word.ends_with(ending)) continue;
    word.resize(word.size() - ending.size());
    break;
  }
  const auto consistsOf = [&](View letters) { return word.find_first_not_of(letters) == Text::npos; };
  if (consistsOf(u"ivx")) return romanToInt(word);
  return word.size() < 3 && consistsOf(u"0123456789") ? std::stoi(std::string(word.begin(), word.end())) : 0;
}

// "N2" sounds like "néon" and "O2" is in "CO2", but formulas and names like K2 are exact.
bool isFormula(const std::string& text) {
  return text.size() < 4 && std::isalpha(static_cast<unsigned char>(text[0])) != 0 &&
         hasNumericChar(fromUtf8(text));
}

// The referee takes any text for right that has three letters of four in common with it, the article's
// included: "Une poire" would be "Une pomme". It also counts capitals and accents among the slips, which
// leaves none for the "benzena" of "Benzema".
bool isNear(const std::string& typed, const std::string& right) {
  if (isFormula(right)) return isSame(typed, right);
  if (haveSameLetters(typed, right)) return true;
  const auto [accepted, step] = AnswerChecker::judge(typed, right);
  const bool hasNumbers = hasNumericChar(fromUtf8(typed + right));
  if (step == AnswerChecker::Step::NothingFits) return !hasNumbers && isSpeltLike(typed, right);
  const bool isKnown = step < AnswerChecker::Step::CloseNames || hasNumbers;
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

// "C'est 40" sounds much like "quarante-deux", but where 42 is right, too, digits can tell.
bool TypedAnswer::isOtherCount(const std::string& typed) const {
  const auto isDigit = [](char c) { return c >= '0' && c <= '9'; };
  const auto start = std::ranges::find_if(typed, isDigit),
             end = std::find_if_not(start, typed.end(), isDigit);
  std::string all;  // "1 852 m"
  std::ranges::copy_if(typed, std::back_inserter(all), isDigit);
  if (all.empty()) return false;
  bool isCounted = false;
  for (const std::string& right : right_) {
    if (!std::ranges::all_of(right, isDigit)) continue;
    isCounted = true;
    if (all == right || std::string(start, end).ends_with(right)) return false;  // 1980 may be meant by 80
  }
  return isCounted;
}

bool TypedAnswer::isSameAsRight(const std::string& typed) const {
  return std::ranges::any_of(right_, [&](const std::string& right) { return isSame(typed, right); });
}

const std::string* TypedAnswer::meaning(const std::string& typed) const {
  const std::string answer = withoutFrame(typed), rest = AnswerChecker::withoutWordsOf(question_, answer);
  if (answer.empty() || isWrong(typed) || isWrong(answer) || hasOtherNumber(answer)) return nullptr;
  const bool isSaid = trim(removePrefix(removeUppercase(fromUtf8(rest)))).empty();  // but for an article
  // "Le chat" is no answer to "Comment s'appelle le petit du chat ?", however near it is to "chaton".
  if ((isSaid || isOtherCount(answer)) && !isSameAsRight(answer)) return nullptr;

  const std::string& named = rest.empty() ? answer : rest;
  if (numberOfName(named) == 0 && std::ranges::any_of(right_, [&](const std::string& right) {
        return areNamesakes(named, right, right_);
      }))
    return nullptr;

  const auto isMeant = [&](const std::string& right) {
    return std::ranges::any_of(
        std::initializer_list<std::string>{typed, answer, rest},
        [&](const std::string& reading) { return isNear(reading, right) && !isWrong(reading); });
  };
  const auto found = std::ranges::find_if(right_, isMeant);
  return found != right_.end() ? &*found : nullptr;
}

}  // namespace quorbel
