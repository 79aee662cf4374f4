#include "play/answer/Counts.h"

#include <algorithm>
#include <optional>

#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerSimilarity.h"
#include "play/answer/AnswerCheckerText.h"

namespace quorbel::answers {

namespace {

struct Numeral {
  View word;
  int value;
};
constexpr Numeral numerals[] = {{u"zero", 0},         {u"un", 1},
                                {u"une", 1},          {u"deux", 2},
                                {u"trois", 3},        {u"quatre", 4},
                                {u"cinq", 5},         {u"six", 6},
                                {u"sept", 7},         {u"huit", 8},
                                {u"neuf", 9},         {u"dix", 10},
                                {u"onze", 11},        {u"douze", 12},
                                {u"treize", 13},      {u"quatorze", 14},
                                {u"quinze", 15},      {u"seize", 16},
                                {u"vingt", 20},       {u"vingts", 20},
                                {u"trente", 30},      {u"quarante", 40},
                                {u"cinquante", 50},   {u"soixante", 60},
                                {u"septante", 70},    {u"huitante", 80},
                                {u"octante", 80},     {u"nonante", 90},
                                {u"cent", 100},       {u"cents", 100},
                                {u"mille", 1000},     {u"dizaine", 10},
                                {u"douzaine", 12},    {u"quinzaine", 15},
                                {u"vingtaine", 20},   {u"trentaine", 30},
                                {u"quarantaine", 40}, {u"cinquantaine", 50},
                                {u"soixantaine", 60}, {u"centaine", 100}};

// Reads a number word by word, as it is said.
class Sum {
 public:
  // "Un, deux, trois" are three numbers: only a smaller part or a larger unit goes on with one.
  bool goesOnWith(int value) const {
    if (value == 1000) return thousands_ == 0;
    return value < last_ || isFourTwenties(value) || (value == 100 && rest_ < 10);
  }

  void add(int value) {
    if (value == 1000) {
      thousands_ = std::max(rest_, 1), rest_ = 0;
    } else if (value == 100 || isFourTwenties(value)) {
      rest_ = std::max(rest_, 1) * value;
    } else {
      rest_ += value;
    }
    words_++;
    last_ = value;
  }
  // None for an article.
  std::optional<int> take() {
    const int sum = thousands_ * 1000 + rest_;
    const bool isNumber = words_ > 1 || (words_ == 1 && sum != 1);
    *this = {};
    return isNumber ? std::optional(sum) : std::nullopt;
  }

 private:
  bool isFourTwenties(int value) const { return value == 20 && rest_ == 4; }

  int words_ = 0, thousands_ = 0, rest_ = 0, last_ = 1001;
};

// "1 852" and "42 195" are one number each.
Text withJoinedDigits(Text text) {
  const auto isDigit = [&](size_t i) { return i < text.size() && text[i] >= u'0' && text[i] <= u'9'; };
  for (size_t i = 1; i < text.size(); i++)
    if (text[i] == u' ' && isDigit(i - 1) && isDigit(i + 1) && isDigit(i + 2) && isDigit(i + 3) &&
        !isDigit(i + 4))
      text.erase(i, 1);
  return text;
}

bool holdsAll(std::vector<int> all, std::vector<int> some) {
  std::ranges::sort(all);
  std::ranges::sort(some);
  return std::ranges::includes(all, some);
}

Words wordsOf(const std::string& text) {
  return split(removeSpecialChar(withJoinedDigits(removeAccent(removeUppercase(fromUtf8(text))))));
}

// Many write "quarente" or "vint".
const Numeral* numeralOf(const Text& word) {
  const auto* found = std::ranges::find(numerals, View(word), &Numeral::word);
  if (found == std::end(numerals))
    found = std::ranges::find_if(numerals, [&](const Numeral& numeral) {
      return std::min(word.size(), numeral.word.size()) > 3 && word[0] == numeral.word[0] &&
             levenshtein(word, numeral.word) < 2;
    });
  return found != std::end(numerals) ? found : nullptr;
}

// 1980 may be meant by 80.
bool isShortYear(int year, int number) { return year > 1000 && year < 2100 && number == year % 100; }

}  // namespace

std::vector<int> numbersIn(const std::string& text) {
  std::vector<int> numbers;
  Sum sum;
  const auto finish = [&] {
    if (const auto number = sum.take()) numbers.push_back(*number);
  };
  for (const Text& word : wordsOf(text)) {
    if (const Numeral* numeral = numeralOf(word)) {
      if (!sum.goesOnWith(numeral->value)) finish();
      sum.add(numeral->value);
    } else if (word != u"et") {
      finish();
      const Text digits = fetchNumbers(word);
      if (!digits.empty() && digits.size() < 9)
        numbers.push_back(std::stoi(std::string(digits.begin(), digits.end())));
    }
  }
  finish();
  return numbers;
}

bool isNumber(const std::string& text) {
  return numbersIn(text).size() == 1 && std::ranges::all_of(wordsOf(text), [](const Text& word) {
           return word == u"et" || isNumeric(word) || numeralOf(word) != nullptr;
         });
}

bool countSame(const std::string& typed, const std::string& right) {
  const std::vector<int> numbers = numbersIn(typed);
  return !numbers.empty() && numbers == numbersIn(right);
}

bool countsOtherwise(const std::string& typed, const std::vector<std::string>& right) {
  const std::vector<int> numbers = numbersIn(typed);
  if (numbers.empty()) return false;
  bool isCounted = false;
  for (const std::string& text : right) {
    const std::vector<int> others = numbersIn(text);
    if (others.empty()) continue;
    isCounted = true;
    if (holdsAll(numbers, others) || holdsAll(others, numbers)) return false;
    if (isShortYear(numbers[0], others[0]) || isShortYear(others[0], numbers[0])) return false;
  }
  return isCounted;
}

}  // namespace quorbel::answers
