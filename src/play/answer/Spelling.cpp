#include "play/answer/Spelling.h"

#include <algorithm>

#include "device/contains.h"
#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerRecognisers.h"
#include "play/answer/AnswerCheckerSimilarity.h"
#include "play/answer/AnswerCheckerText.h"

namespace quorbel::answers {

namespace {

struct Rule {
  View letters, sound;
};
constexpr Rule sounds[] = {{u"sch", u"ʃ"},  {u"ch", u"ʃ"},   {u"sh", u"ʃ"},  {u"ph", u"f"},  {u"h", u""},
                           {u"ce", u"se"},  {u"ci", u"si"},  {u"cy", u"si"}, {u"eau", u"o"}, {u"ain", u"in"},
                           {u"ein", u"in"}, {u"ai", u"e"},   {u"ei", u"e"},  {u"ay", u"e"},  {u"ill", u"y"},
                           {u"gu", u"g"},   {u"geo", u"jo"}, {u"qu", u"k"},  {u"q", u"k"},   {u"x", u"ks"},
                           {u"z", u"s"}};

Text withSingleLetters(Text text) {
  const auto doubled = std::ranges::unique(text);
  text.erase(doubled.begin(), doubled.end());
  return text;
}

// Who has only heard "céleri", "Hawking" and "gâteau" writes "seleri", "Awking" and "gato".
Text sound(Text text) {
  for (const Rule& rule : sounds) text = replaceAll(text, rule.letters, rule.sound);
  text = removeLastS(replacePhonetic(text));
  if (text.size() > 3 && text.ends_with(u'e')) text.pop_back();
  if (text.size() > 4 && View(u"djtp").find(text.back()) != View::npos) text.pop_back();
  return withSingleLetters(text);
}

// Hardly anybody knows for sure which letters of "carotte" or "Attila" are double.
bool soundsLike(const Text& typed, const Text& right) {
  return sound(typed) == sound(right) ||
         withSingleLetters(removeLastS(typed)) == withSingleLetters(removeLastS(right));
}

// One letter is missing, too many or another, or two changed places; long words have room for more. Thumbs do
// that to the best, but seldom to the first letter. Words of four letters are too close to others.
bool hasFewSlips(const Text& typed, const Text& right, size_t room) {
  if (typed.empty() || right.empty()) return false;
  if (typed[0] != right[0]) room = right.size() > 8;
  const bool isExchange = std::ranges::is_permutation(typed, right);
  if (right.size() < 5 && typed.size() == right.size() && !isExchange) return false;
  const size_t distance = levenshtein(typed, right);
  return distance - (distance > 1 && isExchange) <= room;
}

// The "leau" of "L'eau".
bool hasLostApostrophe(const Text& typed, const Text& right) {
  return typed.size() > 3 && (typed[0] == u'l' || typed[0] == u'd') && sound(typed.substr(1)) == sound(right);
}

bool isSpelt(const Text& typed, const Text& right) {
  const size_t size = std::max(typed.size(), right.size());
  const size_t room = size_t(size > 3) + size_t(size > 8);
  return typed == right || hasFewSlips(typed, right, room) || soundsLike(typed, right) ||
         hasLostApostrophe(typed, right);
}

Text folded(const std::string& text) {
  return removePrefix(
      removeSpecialChar(replaceSpecialPrefix(removeAccent(replaceWords(removeUppercase(fromUtf8(text)))))));
}

bool has(const Words& words, const Text& word) {
  return std::ranges::any_of(words, [&](const Text& other) { return isSpelt(word, other); });
}

bool holds(const Words& all, const Words& some) {
  return std::ranges::all_of(some, [&](const Text& word) { return has(all, word); });
}

// Without what is easily lost between words.
Text joined(const std::string& text) {
  Text letters = removeAccent(removeUppercase(replaceWords(fromUtf8(text))));
  std::erase_if(letters, [](char16_t c) { return View(u" '’-").find(c) != View::npos; });
  return letters;
}

// They may stand before one of somebody's names, as in "docteur Watson" or "Da Vinci".
constexpr View titles[] = {u"capitaine", u"docteur",   u"general",    u"madame", u"monsieur",
                           u"president", u"princesse", u"professeur", u"reine",  u"roi",
                           u"saint",     u"sainte",    u"st",         u"ste",    u"dr",
                           u"mr",        u"mme",       u"da",         u"di",     u"van",
                           u"von",       u"der",       u"del",        u"el",     u"al"};

}  // namespace

bool haveSameLetters(const std::string& typed, const std::string& right) {
  const Text letters = joined(typed);
  return letters.size() > 1 && letters == joined(right);
}

bool isSpeltLike(const std::string& typed, const std::string& right) {
  const Text t = folded(typed), r = folded(right);
  const Text letters = replaceAll(t, u" ", u""), rightLetters = replaceAll(r, u" ", u"");
  if (std::min(letters.size(), rightLetters.size()) < 3) return false;
  if (t == letters && r == rightLetters) return isSpelt(t, r);
  return soundsLike(letters, rightLetters) || hasFewSlips(letters, rightLetters, 1);
}

bool areNamesakes(const std::string& typed, const std::string& right, const std::vector<std::string>& known) {
  Words names = getNoun(fromUtf8(right)), words = split(folded(typed));
  if (names.size() < 2 || words.size() < 2) return false;
  for (Text& name : names) name = removeAccent(removeUppercase(name));
  if (holds(words, names) || std::ranges::none_of(words, [&](const Text& word) { return has(names, word); }))
    return false;
  std::erase_if(words, [&](const Text& word) {
    // "S. Hawking" and "Steven Hawking" are Stephen.
    const bool isSameName = std::ranges::any_of(names, [&](const Text& name) {
      return areSimilar(name, word) || (word.size() < 2 && name.starts_with(word));
    });
    return isSameName || contains(titles, View(word)) ||
           std::ranges::any_of(known,
                               [&](const std::string& text) { return has(split(folded(text)), word); });
  });
  return !words.empty();
}

bool haveSameWords(const std::string& typed, const std::string& right) {
  const Words t = split(folded(typed)), r = split(folded(right));
  if (t[0].empty() || r[0].empty()) return false;  // nothing but signs and little words
  return preprocessString(fromUtf8(typed)) == preprocessString(fromUtf8(right)) ||  // "St" is "Saint"
         isSpeltLike(typed, right) || holds(t, r) || holds(r, t);
}

}  // namespace quorbel::answers
