/*
 * Judges answers that plain likeness of letters would get wrong: one and zero as word or digit,
 * the two world wars, decades, near-identical names and litres, numbers with units. Each test
 * folds its texts by itself and to its own degree, so one that only lowers capitals still tells
 * accents apart. Nothing is remembered between calls except constant tables and the two lists of
 * war names. For close names, isInCloseTab looks only at the right answer, while
 * isCloserGoodAnswer weighs the typed word against both candidates.
 */
#include "play/answer/AnswerCheckerRecognisers.h"

#include <algorithm>
#include <iterator>
#include <optional>

#include "device/contains.h"
#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerSimilarity.h"

namespace quorbel::answers {

namespace {

constexpr View zeroSynonyms[] = {u"0", u"zero", u"aucun", u"nul", u"nulle"};

struct Pair {
  View first, second;
};
constexpr Pair closeWords[] = {{u"irlande", u"islande"},
                               {u"amerique", u"afrique"},
                               {u"musicien", u"magicien"},
                               {u"decimetre", u"decametre"}};
constexpr View litres[] = {u"decilitre", u"decalitre", u"litre", u"mililitre"};

constexpr View decades[] = {u"1910", u"1920", u"1930", u"1940", u"1950", u"1960", u"1970", u"1980", u"1990"};

// The ways to write one answer, as they are and as comparison words.
struct Forms {
  std::vector<Text> raw;
  std::vector<Words> processed;

  Forms(std::initializer_list<Text> texts) : raw(texts) {
    for (const Text& text : raw) processed.push_back(preprocessString2(text));
  }
  // Equal letters are enough; otherwise the folded word lists must be equal, with the same words
  // in the same order.
  bool has(const Text& text) const {
    return contains(raw, text) || contains(processed, preprocessString2(text));
  }
};

// The word of the typed text that stands for the right answer, or all of it.
Text extractWord(const Text& rightKey, const Text& typed) {
  const Words words = split(typed);
  if (words.size() == 1) return typed;
  // Each word is held against the whole key, and the first that resembles it wins. If none does,
  // the typed text stays whole.
  const auto found = std::ranges::find_if(
      words, [&](const Text& word) { return areSimilar(preprocessString(word), rightKey); });
  return found != words.end() ? *found : typed;
}

// A word only has to resemble the first name of a pair: "islande" shares "i" and "lande" with
// "irlande", 6 letters, and 50 * 6 = 300 reaches 19 * 14 = 266. If several pairs match, the last
// one stays.
std::optional<Pair> closePair(const Text& right) {
  std::optional<Pair> result;
  const Words words = split(removeUppercase(right));
  for (const Pair& pair : closeWords)
    if (std::ranges::any_of(words, [&](const Text& word) { return areSimilar(word, pair.first); }))
      result = pair;
  return result;
}

Text shortDecades(Text text) {
  // Cuts the century wherever a decade stands, also inside a longer text: "1980" becomes "80".
  for (View decade : decades) text = replaceAll(text, decade, decade.substr(2));
  return text;
}

}  // namespace

// Wants the digit on one side and the word on the other; "un" against "une" is false here.
bool isUneAnswer(const Text& right, const Text& typed) {
  const Text r = trim(removeUppercase(right)), t = trim(removeUppercase(typed));
  const auto isOne = [](const Text& text) { return text == u"un" || text == u"une"; };
  return (isOne(r) && t == u"1") || (isOne(t) && r == u"1");
}

bool isZeroAnswer(const Text& right, const Text& typed) {
  const auto isZero = [](const Text& text) {
    // The whole text must be a synonym: "Zéro" passes, "zéro faute" doesn't.
    return contains(zeroSynonyms, trim(removeAccent(removeUppercase(text))));
  };
  return isZero(right) && isZero(typed);
}

bool isWorldWar1(const Text& text) {
  // Static, so the forms are folded at the first call and not at each one.
  static const Forms forms = {
      u"1iere guerre mondiale", u"premiere guerre mondiale", u"guerre de 14", u"guerre de 1914",
      u"guerre de 14-18",       u"guerre de 1914-1918",      u"14-18",        u"1914-1918"};
  return forms.has(text);
}

bool isWorldWar2(const Text& text) {
  static const Forms forms = {u"2ème guerre mondiale",
                              u"2e guerre mondiale",
                              u"deuxième guerre mondiale",
                              u"2nde guerre mondiale",
                              u"seconde guerre mondiale",
                              u"guerre de 39",
                              u"guerre de 1939",
                              u"guerre de 39-45",
                              u"guerre de 1939-1945",
                              u"39-45",
                              u"1939-1945"};
  return forms.has(text);
}

// Words must equal a table entry once accents and capitals are gone; mere likeness isn't enough,
// unlike in closePair.
bool isInCloseTab(const Text& right) {
  return std::ranges::any_of(split(removeAccent(removeUppercase(right))), [](const Text& word) {
    return contains(litres, word) || std::ranges::any_of(closeWords, [&](const Pair& pair) {
             return word == pair.first || word == pair.second;
           });
  });
}

bool isCloserGoodAnswer(const Text& right, const Text& typed) {
  const Text rightKey = preprocessString(right);
  const Text word = preprocessString(extractWord(rightKey, typed));
  // Likeness is needed in every case. The steps below can only refuse a word that already passed
  // here.
  if (!areSimilar(rightKey, word)) return false;

  const Text r = removeUppercase(right);
  if (const std::optional<Pair> pair = closePair(right)) {
    auto [own, other] = *pair;
    // The pair comes in table order, so own must be made the right one. For "islande" the
    // distances are 1 to "irlande" and 0 to "islande": they swap. A word "irlande" is then 1 from
    // own and 0 from other, and is refused; a tie passes.
    if (levenshtein(r, own) > levenshtein(r, other)) std::swap(own, other);
    return levenshtein(word, own) <= levenshtein(word, other);
  }
  const auto* litre = std::ranges::find_if(litres, [&](View entry) { return areSimilar(r, entry); });
  if (litre == std::end(litres)) return areSimilar(rightKey, preprocessString(word));
  const size_t distance = levenshtein(*litre, word);
  // Only a strictly nearer entry refuses. For "decilitre", a word "decalitre" has distance 1, but
  // 0 to its own entry, so it fails.
  return std::ranges::none_of(litres, [&](View other) { return levenshtein(other, word) < distance; });
}

bool checkDecade(const Text& right, const Text& typed) {
  const Text r = removeAccent(right), t = removeAccent(typed);
  const Text rightDigits = fetchNumbers(r), typedDigits = fetchNumbers(t);
  // Without a digit on either side there is no decade to compare.
  if (rightDigits.empty() && typedDigits.empty()) return false;
  const auto namesDecade = [](const Text& text, const Text& digits) {
    // The digits must be exactly one full decade, unless the text says "annees". "80" alone names
    // none, but it can match if the other side does.
    return contains(decades, digits) || text.find(u"annees") != Text::npos;
  };
  if (!namesDecade(r, rightDigits) && !namesDecade(t, typedDigits)) return false;
  // With digits on both sides the words no longer count: "1980" and "années 80" both come down to
  // "80".
  if (!rightDigits.empty() && !typedDigits.empty())
    return shortDecades(rightDigits) == shortDecades(typedDigits);
  // Reached when one side has no digits, so the texts are compared as letters, without blanks or
  // punctuation.
  const auto letters = [](const Text& text) {
    return replaceAll(removeSpecialChar(preprocessString(shortDecades(text))), u" ", u"");
  };
  return letters(r) == letters(t);
}

bool isDateFraction(const Text& right) {
  return std::ranges::any_of(
      split(right), [](const Text& word) { return contains(months, word) || word.find(u'/') != Text::npos; });
}

bool compareNumeric(const Text& right, const Text& typed) {
  if (fetchNumbers(right) != fetchNumbers(typed)) return false;
  const auto wordsOf = [](const Text& text) {
    // Order matters: removeWord needs the apostrophe of "c'est", which removeSpecialChar would
    // turn into a space.
    return split(replaceUnits(removeSpecialChar(removePrefix(removeWord(text)))));
  };
  const Words r = wordsOf(right), t = wordsOf(typed);
  // Words past the end of the shorter list are ignored. Those of the right answer with a digit are
  // skipped, as all digits were compared above: "12 grammes" and "12 g" both give "12" and "g".
  for (size_t i = 0; i < std::min(r.size(), t.size()); i++)
    if (!hasNumericChar(r[i]) && !areSimilar(preprocessString(r[i]), preprocessString(t[i]))) return false;
  return true;
}

// Small words go first, or "Les" would count as a name. The second letter must be small, which
// leaves out "USA".
Words getNoun(const Text& text) {
  Words names = split(removePrefix(text));
  std::erase_if(names, [](const Text& word) {
    const bool capital = word.size() > 1 && word[0] >= u'A' && word[0] <= u'Z';
    return !capital || !((word[1] >= u'a' && word[1] <= u'z') || View(u"éèàêïö").find(word[1]) != View::npos);
  });
  return names;
}

bool hasLinkWord(const Text& right) {
  return std::ranges::any_of(split(right), [](const Text& word) { return word == u"et" || word == u"&"; });
}

}  // namespace quorbel::answers
