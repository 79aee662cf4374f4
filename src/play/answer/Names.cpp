#include "play/answer/Names.h"

#include <algorithm>
#include <sstream>

#include "device/contains.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerRecognisers.h"
#include "play/answer/AnswerCheckerSimilarity.h"
#include "play/answer/Spelling.h"

namespace quorbel::answers {

namespace {

// What may stand before a name without changing whose it is: "docteur Watson", "Da Vinci", "le mont Vésuve".
constexpr View titles[] = {
    u"baron",      u"capitaine",  u"capt",     u"cardinal",     u"cpt",       u"chanteur", u"chanteuse",
    u"chevalier",  u"commandant", u"comte",    u"comtesse",     u"deesse",    u"dieu",     u"docteur",
    u"dr",         u"duc",        u"duchesse", u"empereur",     u"gal",       u"general",  u"imperatrice",
    u"inspecteur", u"lord",       u"madame",   u"mademoiselle", u"marechal",  u"mlle",     u"mme",
    u"monsieur",   u"mr",         u"pape",     u"pr",           u"president", u"prince",   u"princesse",
    u"prof",       u"queen",      u"oncle",    u"professeur",   u"reine",     u"roi",      u"saint",
    u"sainte",     u"sir",        u"fleuve",   u"ile",          u"lac",       u"massif",   u"mont",
    u"pays",       u"planete",    u"port",     u"riviere",      u"ville",     u"volcan",   u"da",
    u"di",         u"van",        u"von",      u"der",          u"del",       u"el",       u"al"};

constexpr int highest = 39;  // that the letters I, V and X can write

int numberIn(Text word) {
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

}  // namespace

NumberedName::NumberedName(const std::string& text) {
  const Text all = trim(removeSpecialChar(removeAccent(removeUppercase(fromUtf8(text)))));
  for (int i = highest; i > 1 && number == 0; i--) {  // "dix-huit" before "huit"
    const Text letters = u" " + removeSpecialChar(numberToLetters(i));
    if (all.ends_with(letters)) name = all.substr(0, all.size() - letters.size()), number = i;
  }
  const size_t blank = all.rfind(u' ');
  if (number == 0 && blank != Text::npos)
    name = all.substr(0, blank), number = numberIn(all.substr(blank + 1));
  if (name.empty() || hasNumericChar(name)) number = 0;
}

std::string withoutTitle(const std::string& typed) {
  std::istringstream words(typed);
  std::string word, name;
  bool isTitled = false;
  while (words >> word) {
    const Text text = folded(word);
    const bool isShort = text.size() == 1 || word.ends_with('.');  // "C. Dion", "Ch. Martel"
    const bool isTitle = name.empty() && (isShort || contains(titles, View(text)));
    isTitled = isTitled || isTitle;
    if (!isTitle && !(name.empty() && text.empty())) name += (name.empty() ? "" : " ") + word;
  }
  return isTitled ? name : typed;
}

bool areNamesakes(const std::string& typed, const std::string& right, const std::vector<std::string>& known) {
  Words names = getNoun(replaceSpecialPrefix(fromUtf8(right))), words = split(folded(typed));
  if (names.size() < 2 || words.size() < 2) return false;
  for (Text& name : names) name = removeAccent(removeUppercase(name));
  if (holds(words, names) || std::ranges::none_of(words, [&](const Text& word) { return has(names, word); }))
    return false;
  std::erase_if(words, [&](const Text& word) {
    // "S. Hawking" and "Steven Hawking" are Stephen.
    const bool isSameName = std::ranges::any_of(names, [&](const Text& name) {
      return areSimilar(name, word) || levenshtein(name, word) < 2 ||
             (word.size() < 3 && name.starts_with(word));
    });
    return isSameName || contains(titles, View(word)) ||
           std::ranges::any_of(known,
                               [&](const std::string& text) { return has(split(folded(text)), word); });
  });
  return !words.empty();
}

}  // namespace quorbel::answers
