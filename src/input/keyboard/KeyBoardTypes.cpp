/*
 * Holds the arrangements as tables of rows and turns one of them into keys with places for the
 * present screen. For each row, arranged() takes the fixed keys from a width of ten equal columns
 * and divides the remainder among the flexible ones. It reckons in screen pixels and divides by
 * the stage scale only when a key is stored. after() tells which arrangement a key leads to.
 */
#include "input/keyboard/KeyBoardTypes.h"

#include <algorithm>
#include <cmath>

#include "core/Dimension.h"

namespace quorbel {

namespace {

using T = KeyBoardTypes;

// Sizes are those of a screen 1136 pixels high; 0: like all keys.
struct Record {
  const char* id;
  const char* accents = "";
  double width = 0, height = 0;
  bool isDark = false, isFlexible = false;  // flexible keys share what the others leave of their row
};
using Rows = std::vector<std::vector<Record>>;

constexpr double LOWEST = 90, FUNCTION = 80, ENTER_WIDTH = 150;

constexpr Record dark(const char* id, double width) { return {id, "", width, FUNCTION, true}; }
constexpr Record flexible(const char* id, double height = 0) { return {id, "", 0, height, true, true}; }

const std::vector<Record> LETTERS_FOOT{dark(T::DIGITS, FUNCTION), dark(T::DICTATION, FUNCTION),
                                       flexible(T::SPACE, FUNCTION), dark(T::ENTER, ENTER_WIDTH)};

const Rows LOWER{
    {{"a", "àâæ"},
     {"z"},
     {"e", "éèêë"},
     {"r"},
     {"t"},
     {"y", "ÿ"},
     {"u", "ùûü"},
     {"i", "îï"},
     {"o", "œô"},
     {"p"}},
    {{"q"}, {"s"}, {"d"}, {"f"}, {"g"}, {"h"}, {"j"}, {"k"}, {"l"}, {"m"}},
    {flexible(T::SHIFT), {"w"}, {"x"}, {"c", "ç"}, {"v"}, {"b"}, {"n"}, {"'"}, flexible(T::DELETE)},
    LETTERS_FOOT};

const Rows UPPER{
    {{"A", "ÀÂÆ"},
     {"Z"},
     {"E", "ÉÈÊË"},
     {"R"},
     {"T"},
     {"Y", "Ÿ"},
     {"U", "ÙÛÜ"},
     {"I", "ÎÏ"},
     {"O", "ÔŒ"},
     {"P"}},
    {{"Q"}, {"S"}, {"D"}, {"F"}, {"G"}, {"H"}, {"J"}, {"K"}, {"L"}, {"M"}},
    {flexible(T::SHIFT), {"W"}, {"X"}, {"C", "Ç"}, {"V"}, {"B"}, {"N"}, {"'"}, flexible(T::DELETE)},
    LETTERS_FOOT};

const Rows DIGITS_AND_SIGNS{
    {{"1"}, {"2"}, {"3"}, {"4"}, {"5"}, {"6"}, {"7"}, {"8"}, {"9"}, {"0"}},
    {{"@"}, {"#"}, {"$"}, {"%"}, {"*"}, {"-"}, {"+"}, {"("}, {")"}, {"€"}},
    {flexible(T::TAB), {"!"}, {"\""}, {"/"}, {":"}, {"."}, {","}, {"?"}, flexible(T::DELETE)},
    {dark(T::LETTERS, FUNCTION), flexible(T::SPACE, FUNCTION), dark(T::ENTER, ENTER_WIDTH)}};

// Any type but the other two gets the small letters.
const Rows& rowsOf(const std::string& type) {
  return type == T::NUMERIC ? DIGITS_AND_SIGNS : type == T::ALPHABETS_UPPER ? UPPER : LOWER;
}

}  // namespace

// Reckoned in whole pixels, so that every key is sharp.
std::vector<KeyBoardTypes::Key> KeyBoardTypes::arranged(const std::string& type, bool dictation) {
  const double pixels = Dimension::stageScale(), unit = Dimension::realScale();
  const double screen = Dimension::screenWidth(), tenth = screen / 10;
  const double common = std::floor(tenth), high = std::floor(std::max(LOWEST * unit, tenth));
  std::vector<Key> keys;
  double top = 0;
  // A copy, as the key for dictation may be taken out of it.
  for (auto row : rowsOf(type)) {
    if (!dictation) std::erase_if(row, [](const Record& key) { return std::string(key.id) == DICTATION; });
    // On a screen 750 wide with a scale of 1, the row of "w" has seven keys of 75. That leaves
    // 225, or 112.5 for each of its two flexible keys.
    double left = 10 * common;
    for (const auto& key : row) {
      if (!key.isFlexible) left -= std::max(key.width * unit, common);
    }
    const double shared = left / double(std::ranges::count_if(row, &Record::isFlexible));
    // The first key's height counts for the whole row.
    const double height = row[0].height > 0 ? std::floor(row[0].height * unit) : high;
    // Half of the pixels lost by rounding the columns down go to each side.
    double x = (screen - 10 * common) / 2;
    for (const auto& key : row) {
      const double next = x + (key.isFlexible ? shared : std::max(key.width * unit, common));
      // Both edges are rounded, not the width, so that neighbours meet: keys from 112.5 to 187.5
      // and on to 262.5 get the edges 113, 188 and 263.
      const double from = std::round(x), to = std::round(next);
      keys.push_back({key.id,
                      key.accents,
                      {from / pixels, top / pixels, (to - from) / pixels, height / pixels},
                      key.isDark,
                      type == ALPHABETS_UPPER && std::string(key.id) == SHIFT});
      x = next;
    }
    top += height;
  }
  return keys;
}

std::string KeyBoardTypes::after(const std::string& key, const std::string& type) {
  if (key == DIGITS) return NUMERIC;
  if (key == LETTERS) return ALPHABETS_LOWER;
  if (key == SHIFT) return type == ALPHABETS_LOWER ? ALPHABETS_UPPER : ALPHABETS_LOWER;
  // KeyBoardUI::begin() takes this as a key to be typed, and keeps the arrangement.
  return "";
}

}  // namespace quorbel
