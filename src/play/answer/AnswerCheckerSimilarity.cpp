/*
 * Measures how alike two texts are, by shared letters or by edits, and uses the first measure to
 * drop fillers and shorten units even when they are misspelt. The 76 percent threshold lives in
 * reaches, in whole numbers; areSimilar and replaceUnits differ only in whether a text exactly on
 * it passes.
 */
#include "play/answer/AnswerCheckerSimilarity.h"

#include <algorithm>
#include <numeric>

namespace quorbel::answers {

namespace {

constexpr View fillers[] = {u"c'est", u"numero", u"siecles", u"siecle", u"s", u"annee", u"eme"};

struct Unit {
  View word, abbreviation;
};

constexpr Unit units[] = {
    {u"kilos", u"k"},       {u"kilo", u"k"},       {u"kilogramme", u"k"}, {u"kg", u"k"},
    {u"grammes", u"g"},     {u"gramme", u"g"},     {u"litres", u"l"},     {u"litre", u"l"},
    {u"kilomètres", u"km"}, {u"kilomètre", u"km"}, {u"sec", u"s"},        {u"secondes", u"s"},
    {u"seconde", u"s"},     {u"minutes", u"min"},  {u"celsius", u"c"},    {u"saint", u"st"},
    {u"monsieur", u"mr"},   {u"madame", u"mme"},   {u"societe", u"ste"}};

// 0.76 as a whole-number test, so that texts exactly at the threshold always fall on the same side:
// 2 * shared / length >= 0.76 is 50 * shared >= 19 * length.
bool reaches(View first, View second, size_t least) {
  // Spares the costly search when lengths alone rule the match out.
  if (50 * std::min(first.size(), second.size()) < least) return false;  // even if all letters were shared
  return 50 * similarText(first, second) >= least;
}

}  // namespace

size_t similarText(View first, View second) {
  size_t atFirst = 0, atSecond = 0, longest = 0;
  // A start with no more than longest letters left can't give a longer run, so both loops stop
  // early.
  for (size_t i = 0; i + longest < first.size(); i++) {
    for (size_t j = 0; j + longest < second.size(); j++) {
      size_t run = 0;
      while (i + run < first.size() && j + run < second.size() && first[i + run] == second[j + run]) run++;
      // Strictly greater, so the first of equally long runs stays. This choice decides what is
      // left on either side.
      if (run > longest) {
        atFirst = i;
        atSecond = j;
        longest = run;
      }
    }
  }
  if (longest == 0) return 0;
  // Both rests are shorter, so the recursion ends. "islande" and "irlande" share "lande", then "i"
  // on the left: 6.
  return longest + similarText(first.substr(0, atFirst), second.substr(0, atSecond)) +
         similarText(first.substr(atFirst + longest), second.substr(atSecond + longest));
}

bool areSimilar(View first, View second) {
  return reaches(first, second, 19 * (first.size() + second.size()));
}

size_t levenshtein(View first, View second) {
  std::vector<size_t> row(second.size() + 1);
  std::iota(row.begin(), row.end(), 0);
  for (size_t i = 0; i < first.size(); i++) {
    // One row serves for the whole table. Before its turn, row[j + 1] still belongs to the
    // previous letter of first, so diagonal must save it before it is overwritten.
    size_t diagonal = row[0]++;
    for (size_t j = 0; j < second.size(); j++) {
      const size_t exchanged = diagonal + (first[i] != second[j]);
      diagonal = row[j + 1];
      row[j + 1] = std::min({row[j] + 1, diagonal + 1, exchanged});
    }
  }
  return row.back();
}

Text removeWord(const Text& text) {
  // The curly apostrophe is straightened first, so that "c’est" meets its entry. A filler leaves
  // its space behind, and trimStart removes those at the front only.
  return trimStart(changeWords(replaceOnce(text, u"’", u"'"), [](const Text& word) {
    const Text folded = removeAccent(removeUppercase(word));
    const bool filler = std::ranges::any_of(fillers, [&](View entry) { return areSimilar(folded, entry); });
    return filler ? Text() : word;
  }));
}

Text replaceUnits(const Text& text) {
  return changeWords(text, [](const Text& word) {
    for (const Unit& unit : units)
      if (reaches(word, unit.word, 19 * (word.size() + unit.word.size()) + 1)) return Text(unit.abbreviation);
    return word;
  });
}

}  // namespace quorbel::answers
