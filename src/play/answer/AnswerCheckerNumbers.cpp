/*
 * Turns the ways to write a number, in digits, Roman numerals, ordinals or fractions, into common
 * forms, so that answers can be compared as text. Roman numerals become digits, and digits and
 * ordinals become French words. convertRangToLetter() expects lower case without accents and has
 * to run before convertNumbersToLetters(), which would break up an ordinal like "2eme".
 */
#include "play/answer/AnswerCheckerNumbers.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>
#include <iterator>

namespace quorbel::answers {

namespace {

constexpr View digits = u"0123456789";
constexpr View blanks = u" \t\n\v\f\r\u00A0\u202F";

constexpr View units[] = {u"",     u"un",  u"deux", u"trois", u"quatre",
                          u"cinq", u"six", u"sept", u"huit",  u"neuf"};
constexpr View teens[] = {u"dix",    u"onze",  u"douze",    u"treize",   u"quatorze",
                          u"quinze", u"seize", u"dix-sept", u"dix-huit", u"dix-neuf"};
// 70 and 90 are built on 60 and 80 with a word from teens, so these entries repeat: 75 is
// "soixante quinze".
constexpr View tens[] = {u"",          u"",         u"vingt",    u"trente",       u"quarante",
                         u"cinquante", u"soixante", u"soixante", u"quatre-vingt", u"quatre-vingt"};

struct Group {
  int32_t size;
  View one, many;
};
// From the largest down, as numberToLetters() passes the remainder on. The words bring their own
// blank.
constexpr Group groups[] = {{1'000'000'000, u" milliard", u" milliards"},
                            {1'000'000, u" million", u" millions"},
                            {1000, u" mille", u" mille"},
                            {1, u"", u""}};

struct Rank {
  View ordinal, cardinal;
};
// A longer ordinal stands before one that it contains: with "premier" first, "premiere" would end
// as "une".
constexpr Rank ranks[] = {{u"unieme", u"un"},
                          {u"premiere", u"un"},
                          {u"premier", u"un"},
                          {u"1iere", u"un"},
                          {u"1ier", u"un"},
                          {u"seconde", u"deux"},
                          {u"second", u"deux"},
                          {u"deuxieme", u"deux"},
                          {u"2nde", u"deux"},
                          {u"2nd", u"deux"},
                          {u"2eme", u"deux"},
                          {u"troisieme", u"trois"},
                          {u"quatrieme", u"quatre"},
                          {u"cinquieme", u"cinq"},
                          {u"sixieme", u"six"},
                          {u"septieme", u"sept"},
                          {u"huitieme", u"huit"},
                          {u"neuvieme", u"neuf"},
                          {u"dixieme", u"dix"},
                          {u"onzieme", u"onze"},
                          {u"douzieme", u"douze"},
                          {u"treizieme", u"treize"},
                          {u"quatorzieme", u"quatorze"},
                          {u"quinzieme", u"quinze"},
                          {u"seizieme", u"seize"},
                          {u"vingtieme", u"vingt"},
                          {u"trentieme", u"trente"},
                          {u"quarantieme", u"quarante"},
                          {u"cinquantieme", u"cinquante"},
                          {u"soixantieme", u"soixante"},
                          {u"centieme", u"cent"}};

struct Denominator {
  View digits, word;
};
// Halves are missing here because convertFractions() turns them into "demi" itself.
constexpr Denominator denominators[] = {{u"3", u"tiers"},    {u"4", u"quart"},    {u"5", u"cinquieme"},
                                        {u"6", u"sixieme"},  {u"7", u"septieme"}, {u"8", u"huitieme"},
                                        {u"9", u"neuvieme"}, {u"10", u"dixieme"}, {u"11", u"onzieme"},
                                        {u"12", u"douzieme"}};

bool isDigit(char16_t c) { return c >= u'0' && c <= u'9'; }

// What a number below 1000 adds, each word after a space.
Text hundredsToLetters(int number) {
  const int hundred = number / 100, ten = number / 10 % 10, unit = number % 10;
  Text text;
  const auto add = [&](View word) { text.append(u" ").append(word); };
  if (hundred > 1) add(units[hundred]);
  // 200 gives "deux cents" but 201 "deux cent un", and 100 just "cent".
  if (hundred > 0) add(hundred > 1 && number % 100 == 0 ? u"cents" : u"cent");
  if (ten > 1) add(tens[ten]);
  // These tens take their unit from teens: 71 gives "soixante onze".
  if (ten == 1 || ten == 7 || ten == 9) {
    add(teens[unit]);
  } else if (unit == 1 && ten >= 2 && ten <= 6) {
    // 21 gives "vingt-et-un", while 81 goes on below to "quatre-vingt un".
    text += u"-et-un";
  } else if (unit > 0) {
    add(units[unit]);
  }
  return text;
}

}  // namespace

bool hasNumericChar(const Text& text) { return std::ranges::any_of(text, isDigit); }

Text fetchNumbers(const Text& text) {
  Text found;
  std::ranges::copy_if(text, std::back_inserter(found), isDigit);
  return found;
}

bool isNumeric(const Text& text) {
  // Accepted here because the last test refuses zero; so "00" is no number.
  if (text == u"0") return true;
  const size_t start = text.find_first_not_of(blanks);
  if (start == Text::npos) return false;
  const View number = View(text).substr(start, text.find_last_not_of(blanks) + 1 - start);

  const bool hexadecimal = number.starts_with(u"0x") || number.starts_with(u"0X");
  const View allowed = hexadecimal ? u"0123456789abcdefABCDEF" : digits;
  size_t at = hexadecimal ? 2 : number[0] == u'+' || number[0] == u'-' ? 1 : 0;
  const auto skipDigits = [&] {
    const size_t from = at;
    while (at < number.size() && allowed.find(number[at]) != View::npos) at++;
    return at > from;
  };
  if (!skipDigits()) return false;
  // An exponent needs digits: "3e2" is a number, the ordinal "3e" isn't.
  if (!hexadecimal && at < number.size() && (number[at] == u'e' || number[at] == u'E')) {
    at++;
    if (at < number.size() && (number[at] == u'+' || number[at] == u'-')) at++;
    if (!skipDigits()) return false;
  }
  if (at != number.size()) return false;

  // By now only ASCII characters are left, so narrowing them loses nothing.
  const double value = std::strtod(std::string(number.begin(), number.end()).c_str(), nullptr);
  // An exponent can make the value infinite, as in "1e999"; that is refused too.
  return std::isfinite(value) &&
         std::fmod(std::trunc(value), 4294967296.0) != 0;  // zero in 32 bits is no number
}

// 1980 splits into 1 and 980 and gives "un mille neuf cent quatre-vingt". A number of zero or
// below has no positive group and gives "zéro". The groups keep each amount below 1000, as
// hundredsToLetters() needs.
Text numberToLetters(int32_t number) {
  Text text;
  for (const Group& group : groups) {
    const int32_t amount = number / group.size;
    number %= group.size;
    if (amount > 0) text.append(hundredsToLetters(amount)).append(amount == 1 ? group.one : group.many);
  }
  // Each word came with a blank before it; the first blank is cut off.
  return text.empty() ? u"zéro" : text.substr(1);
}

Text convertNumbersToLetters(const Text& text) {
  Text result;
  // The loop head has no step: both branches move i on, the second past a whole run of digits.
  for (size_t i = 0; i < text.size();) {
    if (!isDigit(text[i])) {
      result += text[i++];
      continue;
    }
    uint32_t number = 0;  // wraps for numbers that nobody asks for
    for (; i < text.size() && isDigit(text[i]); i++) number = number * 10 + (text[i] - u'0');
    result += numberToLetters(static_cast<int32_t>(number));
  }
  return removeDoubleSpaces(result);
}

Text convertRangToLetter(const Text& text) {
  Text result = text;
  for (const Rank& rank : ranks) result = replaceAll(result, rank.ordinal, rank.cardinal);
  // Longest first: with "e" in front, "19eme" would become "19me". The break means that each
  // ending is removed once at most.
  for (View ending : {u"ieme", u"eme", u"e"}) {
    for (size_t i = 1; i < result.size(); i++) {
      if (!isDigit(result[i - 1]) || !View(result).substr(i).starts_with(ending)) continue;
      result.erase(i, ending.size());
      break;
    }
  }
  return result;
}

Text convertFractions(const Text& text) {
  // The added blanks let words at either end match as whole words; they stay in the result.
  Text result = replaceAll(u" " + text + u" ", u" moitie ", u" demi ");
  if (result.find(u" 1/") == Text::npos) return result;
  result = replaceAll(result, u" 1/2 ", u" demi ");
  for (const Denominator& denominator : denominators)
    for (View ending : {u" ", u"e ", u"eme "})
      result = replaceAll(result, Text(u" 1/").append(denominator.digits).append(ending),
                          Text(u" ").append(denominator.word).append(u" "));
  return result;
}

// D and M don't count, so a year like "MCM" isn't converted.
bool isRomanNumber(char16_t letter) { return View(u"CXLIVcxliv").find(letter) != View::npos; }

Text getFirstRomanNumber(const Text& text) {
  for (Text& word : split(removePrefix(text))) {
    // The "e" of an ordinal is no numeral: "XIXe" counts as "XIX".
    if (word.ends_with(u'e')) word.pop_back();
    if (!word.empty() && std::ranges::all_of(word, isRomanNumber)) return word;
  }
  return {};
}

bool hasRomanNumber(const Text& text) { return !getFirstRomanNumber(text).empty(); }

int romanToInt(const Text& text) {
  struct Value {
    View letters;
    int value;
  };
  // Pairs stand before single letters, as the first match wins: "XIV" is 10 + 4, not 10 + 1 + 5.
  constexpr Value values[] = {{u"XC", 90}, {u"XL", 40}, {u"IX", 9}, {u"IV", 4}, {u"C", 100},
                              {u"L", 50},  {u"X", 10},  {u"V", 5},  {u"I", 1}};
  const Text capitals = [&] {
    Text upper = text;
    for (char16_t& c : upper)
      if (c >= u'a' && c <= u'z') c -= 32;
    return upper;
  }();
  int sum = 0;
  for (View rest = capitals; !rest.empty();) {
    const auto* found =
        std::ranges::find_if(values, [&](const Value& v) { return rest.starts_with(v.letters); });
    if (found != std::end(values)) sum += found->value;
    // Unknown letters are skipped one at a time, so the loop ends for any text.
    rest.remove_prefix(found != std::end(values) ? found->letters.size() : 1);
  }
  return sum;
}

Text convertRomanToNumbers(const Text& text) {
  Text result = removePrefix(text);
  // Each round turns one numeral into digits, which are no numerals, until none is left. In "XIXe"
  // the "e" stays, and "19e" is left to convertRangToLetter().
  for (Text roman; !(roman = getFirstRomanNumber(result)).empty();) {
    const std::string number = std::to_string(romanToInt(roman));
    result = replaceOnce(result, roman, Text(number.begin(), number.end()));
  }
  return removeDoubleSpaces(result);
}

}  // namespace quorbel::answers
