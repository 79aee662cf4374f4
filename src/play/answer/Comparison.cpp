#include "play/answer/Comparison.h"

#include <algorithm>

#include "device/contains.h"
#include "play/answer/AnswerChecker.h"
#include "play/answer/AnswerCheckerRecognisers.h"
#include "play/answer/AnswerCheckerSimilarity.h"
#include "play/answer/Numerals.h"
#include "play/answer/Reading.h"
#include "play/answer/Spelling.h"

namespace quorbel::answers {

namespace {

// As in "docteur Watson", "Da Vinci" and "le mont Vésuve".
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

}  // namespace

bool areSame(const std::string& typed, const std::string& answer) {
  const Text letters = lettersOf(typed);
  if (letters.empty()) return false;
  if (letters == lettersOf(answer)) return true;
  const Words t = read(typed), a = read(answer);
  if (!t.empty() && joined(t) == joined(a) && numbersIn(t) == numbersIn(a)) return true;
  // Some things have names without a word in common: "14-18" is the First World War, "1980" the eighties.
  const Text T = fromUtf8(typed), A = fromUtf8(answer);
  return (isWorldWar1(A) && isWorldWar1(T)) || (isWorldWar2(A) && isWorldWar2(T)) || checkDecade(A, T) ||
         isZeroAnswer(A, T);
}

bool areSpeltAlike(const std::string& typed, const std::string& answer) {
  const Words words = read(answer);
  const Text t = joined(read(typed)), a = joined(words);
  // Vitamin D is no slip of vitamin C.
  const auto isExact = [](const Text& word) { return word.size() == 1 || isNumber(word); };
  return std::ranges::none_of(words, isExact) && std::min(t.size(), a.size()) > 2 &&
         (soundsLike(t, a) || hasFewSlips(t, a, 1));
}

bool means(const std::string& typed, const std::string& right) {
  Words t = read(typed, {right});
  const Words r = read(right);
  if (t.empty() || r.empty()) return false;
  while (t.size() > 1 && isTitle(t[0]) && t[0] != r[0]) t.erase(t.begin());
  const bool isAlike = areSpeltAlike(typed, right), hasAll = holds(t, r), isPart = holds(r, t);
  if (!isAlike && !hasAll && !isPart) return false;

  const auto [accepted, step] = AnswerChecker::judge(typed, right);
  if (step == AnswerChecker::Step::CloseNames) return accepted;
  if (isAlike) return true;
  // One word more may stand in front: "un grand cheval" is a horse. But in French, what changes a thing
  // stands behind it: there the checker says how much more will do.
  if (hasAll) return accepted || t.size() == r.size() || Words(t.begin() + 1, t.end()) == r;
  return accepted && haveNameOf(t, right);  // a part is enough if it names the thing
}

bool haveNameOf(const Words& words, const std::string& right) {
  Words names = getNoun(replaceSpecialPrefix(fromUtf8(right)));
  if (const Words all = read(right); !all.empty()) names.push_back(all[0]);
  return std::ranges::any_of(
      names, [&](const Text& name) { return contains(words, removeAccent(removeUppercase(name))); });
}

bool holds(Words all, Words some) {
  std::ranges::sort(all);
  std::ranges::sort(some);
  return std::ranges::includes(all, some);
}

// An initial is as good as a title: "V. Hugo".
bool isTitle(const Text& word) {
  return contains(titles, View(word)) || (word.size() == 1 && !isNumber(word));
}

}  // namespace quorbel::answers
