#include "stage/directions.h"

#include <fribidi/fribidi.h>

#include <algorithm>
#include <span>

#include "device/Utf8.h"

namespace quorbel {

namespace {

using Next = TextRun::Next;

bool isFromRight(char32_t letter) {
  const FriBidiCharType type = fribidi_get_bidi_type(letter);
  return FRIBIDI_IS_LETTER(type) && FRIBIDI_IS_RTL(type);
}

bool isFromLeft(const TextRun& run) { return std::ranges::none_of(Utf8::decode(run.text), isFromRight); }

// A French sentence that names somebody goes on after the name, also with a number: "Bravo محمد, 12 points".
void goOnWithNumbers(const std::vector<FriBidiChar>& letters, std::vector<FriBidiCharType>& types) {
  for (std::size_t i = 1; i < letters.size(); ++i)
    if (types[i] == FRIBIDI_TYPE_EN && (letters[i - 1] == ' ' || types[i - 1] == FRIBIDI_TYPE_LTR))
      types[i] = FRIBIDI_TYPE_LTR;
}

// Signs that nobody sees can turn round all that follows them, like U+202E. They come with the names of other
// players, whose letters tell their direction anyway.
void ignoreOrders(std::vector<FriBidiCharType>& types) {
  std::ranges::replace_if(
      types, [](auto type) { return FRIBIDI_IS_EXPLICIT(type) || FRIBIDI_IS_ISOLATE(type); },
      FRIBIDI_TYPE_BN);
}

// Of each letter and space of a paragraph, which is French where it has Latin letters too.
std::vector<FriBidiLevel> levelsOf(std::span<const TextRun> runs) {
  std::vector<FriBidiChar> letters;
  for (const TextRun& run : runs) {
    for (const char32_t letter : Utf8::decode(run.text)) letters.push_back(letter);
    if (run.next == Next::AfterSpace) letters.push_back(' ');
  }
  const auto count = FriBidiStrIndex(letters.size());
  std::vector<FriBidiCharType> types(letters.size());
  std::vector<FriBidiBracketType> brackets(letters.size());
  std::vector<FriBidiLevel> levels(letters.size());
  fribidi_get_bidi_types(letters.data(), count, types.data());
  fribidi_get_bracket_types(letters.data(), count, types.data(), brackets.data());
  ignoreOrders(types);
  const bool isFrench = std::ranges::count(types, FriBidiCharType(FRIBIDI_TYPE_LTR)) > 0;
  FriBidiParType base = isFrench ? FRIBIDI_PAR_LTR : FRIBIDI_PAR_RTL;
  if (isFrench) goOnWithNumbers(letters, types);
  if (!fribidi_get_par_embedding_levels_ex(types.data(), brackets.data(), count, &base, levels.data()))
    levels.assign(levels.size(), 0);  // no memory for it
  return levels;
}

// The run's parts, each of one level. Answers where the next run's levels begin.
const FriBidiLevel* part(const TextRun& run, const FriBidiLevel* level, std::vector<TextRun>& parts) {
  parts.push_back(run);
  parts.back().text.clear();
  for (const char32_t letter : Utf8::decode(run.text)) {
    if (!parts.back().text.empty() && parts.back().level != *level) {
      parts.back().next = Next::SameWord;
      parts.push_back(run);
      parts.back().text.clear();
    }
    parts.back().text += Utf8::encode({&letter, 1});
    parts.back().level = *level++;
  }
  if (run.next == Next::AfterSpace) parts.back().spaceLevel = *level++;
  return level;
}

}  // namespace

std::vector<TextRun> findDirections(std::vector<TextRun> runs) {
  if (std::ranges::all_of(runs, isFromLeft)) return runs;
  std::vector<TextRun> parts;
  for (auto first = runs.begin(), last = first; first != runs.end(); first = last) {
    while (last != runs.end() && (last++)->next != Next::OnNewLine) {
    }
    const auto levels = levelsOf({first, last});
    const FriBidiLevel* level = levels.data();
    for (; first != last; ++first) level = part(*first, level, parts);
  }
  return parts;
}

}  // namespace quorbel
