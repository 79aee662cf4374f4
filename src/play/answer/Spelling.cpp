#include "play/answer/Spelling.h"

#include <algorithm>

#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerRecognisers.h"
#include "play/answer/Word.h"

namespace quorbel::answers {

namespace {

struct Rule {
  View what, with;
};
constexpr Rule abbreviations[] = {{u"mt", u"mont"}, {u"st", u"saint"}, {u"ste", u"sainte"}};

Text inFull(const Text& word) {
  const auto found = std::ranges::find(abbreviations, View(word), &Rule::what);
  return found != std::end(abbreviations) ? Text(found->with) : word;
}

// Without what is easily lost between words.
Text joined(const Text& text) {
  Text letters = removeAccent(removeUppercase(replaceWords(text)));
  std::erase_if(letters, [](char16_t c) { return View(u" '’-").find(c) != View::npos; });
  return letters;
}

// "aiguemorte" is Aigues-Mortes.
Text inOneWord(const Text& text) { return replaceAll(changeWords(text, removeLastS), u" ", u""); }

Text withoutArticle(const std::string& text) {
  const Text all = removeUppercase(fromUtf8(text));
  for (View article : {u"le ", u"la ", u"les ", u"l'", u"l’", u"un ", u"une ", u"des ", u"du "})
    if (all.starts_with(article)) return all.substr(article.size());
  return all;
}

// "À coudre" alone is no thread, though all of it is in "fil à coudre"; a surname says who is meant.
bool namesMainWord(const Words& typed, const std::string& right) {
  const Words names = getNoun(fromUtf8(right));
  return has(typed, split(folded(right))[0]) ||
         std::ranges::any_of(names, [&](const Text& name) { return has(typed, folded(name)); });
}

}  // namespace

Text folded(const Text& text) {
  const Text words =
      removeSpecialChar(replaceSpecialPrefix(removeAccent(replaceWords(removeUppercase(text)))));
  return removePrefix(changeWords(words, inFull));
}
Text folded(const std::string& text) { return folded(fromUtf8(text)); }

bool has(const Words& words, const Text& word) {
  return std::ranges::any_of(words, [&](const Text& other) { return isSpelt(word, other); });
}

bool holds(Words all, const Words& some) {
  return std::ranges::all_of(some, [&](const Text& word) {
    auto found = std::ranges::find(all, word);
    if (found == all.end())
      found = std::ranges::find_if(all, [&](const Text& other) { return isSpelt(word, other); });
    if (found == all.end()) return false;
    all.erase(found);
    return true;
  });
}

bool haveSameLetters(const std::string& typed, const std::string& right) {
  const Text letters = joined(fromUtf8(typed));
  return letters.size() > 1 &&
         (letters == joined(fromUtf8(right)) || letters == joined(withoutArticle(right)));
}

bool isSpeltLike(const std::string& typed, const std::string& right) {
  return isSpeltLike(fromUtf8(typed), fromUtf8(right));
}

bool isSpeltLike(const Text& typed, const Text& right) {
  const Text t = folded(typed), r = folded(right);
  const Text letters = inOneWord(t), rightLetters = inOneWord(r);
  if (std::min(letters.size(), rightLetters.size()) < 3) return false;
  if (t == letters && r == rightLetters) return isSpelt(t, r);
  return soundsLike(letters, rightLetters) || hasFewSlips(letters, rightLetters, 1);
}

bool haveSameWords(const std::string& typed, const std::string& right) {
  const Words t = split(folded(typed)), r = split(folded(right));
  if (t[0].empty() || r[0].empty()) return false;  // nothing but signs and little words
  return preprocessString(fromUtf8(typed)) == preprocessString(fromUtf8(right)) ||  // "St" is "Saint"
         isSpeltLike(typed, right) || holds(t, r) || (holds(r, t) && namesMainWord(t, right));
}

}  // namespace quorbel::answers
