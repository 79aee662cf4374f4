#include "play/answer/Numerals.h"

#include <algorithm>
#include <optional>

#include "play/answer/AnswerCheckerNumbers.h"

namespace quorbel::answers {

namespace {

struct Numeral {
  View word;
  int value;
};
constexpr Numeral numerals[] = {
    {u"zero", 0},      {u"un", 1},        {u"une", 1},        {u"deux", 2},      {u"trois", 3},
    {u"quatre", 4},    {u"cinq", 5},      {u"six", 6},        {u"sept", 7},      {u"huit", 8},
    {u"neuf", 9},      {u"dix", 10},      {u"onze", 11},      {u"douze", 12},    {u"treize", 13},
    {u"quatorze", 14}, {u"quinze", 15},   {u"seize", 16},     {u"vingt", 20},    {u"vingts", 20},
    {u"trente", 30},   {u"quarante", 40}, {u"cinquante", 50}, {u"soixante", 60}, {u"septante", 70},
    {u"huitante", 80}, {u"octante", 80},  {u"nonante", 90},   {u"cent", 100},    {u"cents", 100},
    {u"mille", 1000},  {u"douzaine", 12}, {u"premier", 1},    {u"premiere", 1},  {u"ier", 1}};

// What a word adds to a number: 9 for "neuf" and "neuvième".
std::optional<int> valueOf(const Text& word) {
  const Text cardinal = word.ends_with(u"ieme") ? convertRangToLetter(word) : word;
  const auto* found = std::ranges::find(numerals, View(cardinal), &Numeral::word);
  return found != std::end(numerals) ? std::optional(found->value) : std::nullopt;
}

// "XIV" and "XIXe". Kings and centuries need no other letters, which are in too many ordinary words. An "e"
// only ends numbers from ten on: "vie" and "vive" are words.
bool isRoman(Text word) {
  if (word.starts_with(u'x') && word.ends_with(u'e')) word.pop_back();
  return !word.empty() && word.find_first_not_of(u"ivx") == Text::npos;
}

Text inDigits(const Text& word) {
  if (isNumber(word)) return fetchNumbers(word);
  return isRoman(word) ? fromUtf8(std::to_string(romanToInt(word))) : word;
}

// A number that grows word by word: "deux", "cent", "quatre", "vingt", "six".
class SaidNumber {
 public:
  explicit SaidNumber(int value) { add(value); }

  // Only a larger unit or a smaller part goes on with a number: "un, deux, trois" are three.
  bool goesOnWith(int value) const {
    if (value == 1000) return thousands_ == 0;
    if (value == 100) return rest_ < 20;  // "dix-neuf cent quatorze"
    return isFourTwenties(value) || (last_ >= 10 && value < last_);
  }

  void add(int value) {
    if (value == 1000) {
      thousands_ = std::max(rest_, 1);
      rest_ = 0;
    } else if (value == 100) {
      rest_ = std::max(rest_, 1) * 100;
    } else {
      rest_ += isFourTwenties(value) ? 80 - 4 : value;
    }
    last_ = value;
  }

  Text digits() const { return fromUtf8(std::to_string(thousands_ * 1000 + rest_)); }

 private:
  bool isFourTwenties(int value) const { return value == 20 && last_ == 4; }

  int thousands_ = 0, rest_ = 0, last_ = 0;
};

}  // namespace

bool isNumber(const Text& word) { return !word.empty() && word[0] >= u'0' && word[0] <= u'9'; }

bool isNumeral(const Text& word) { return isNumber(word) || isRoman(word) || valueOf(word); }

Words numbersIn(Words words) {
  std::erase_if(words, [](const Text& word) { return !isNumber(word); });
  return words;
}

Words withDigits(const Words& words) {
  Words result;
  std::optional<SaidNumber> said;  // that the last word belongs to
  for (size_t i = 0; i < words.size(); i++) {
    const Text& word = words[i];
    const bool isLast = i + 1 == words.size();
    const bool isArticle = !said && !isLast && (word == u"un" || word == u"une");
    const std::optional<int> value = isArticle ? std::nullopt : valueOf(word);
    if (said && value && said->goesOnWith(*value)) {
      said->add(*value);
      result.back() = said->digits();
    } else if (value) {
      said.emplace(*value);
      result.push_back(said->digits());
    } else {
      said.reset();
      const bool isInitial = word.size() == 1 && !isLast;  // "V. Hugo"
      const bool endsNumber =
          i > 0 && isNumber(words[i - 1]) && isNumber(word) && word.size() == 3;  // "1 852"
      if (endsNumber) {
        result.back() += word;
      } else {
        result.push_back(isInitial ? word : inDigits(word));
      }
    }
  }
  return result;
}

}  // namespace quorbel::answers
