#include "play/answer/AnswerChecker.h"

#include <gtest/gtest.h>

#include "play/answer/AnswerCheckerKeys.h"
#include "play/answer/AnswerCheckerNumbers.h"
#include "play/answer/AnswerCheckerSimilarity.h"

namespace quorbel {
namespace {

using namespace answers;

struct Case {
  const char *typed, *right;
  bool accepted;
  int step;
};

// clang-format off
constexpr Case cases[] = {
    {"gaston vidrac", "Gaston Vidrac", true, 3},
    {"Gaston Vidrak", "Gaston Vidrac", true, 9},
    {"Vidrac", "Gaston Vidrac", true, 20},
    {"Vidrac Gaston", "Gaston Vidrac", true, 20},
    {"Gaston", "Gaston Vidrac", false, 25},
    {"Devarennes", "Lucien de Varennes", true, 20},
    {"Lardet", "Octave Firmin Lardet", true, 20},
    {"Octave", "Octave Firmin Lardet", false, 25},
    {"Grenadine", "Menthe Grenadine", true, 20},
    {"Grenadine", "Menthe et Grenadine", false, 25},
    {"Noir Rouge", "Le Rouge et le Noir", true, 22},
    {"Rouge", "Le Rouge et le Noir", false, 25},
    {"1", "un", true, 4},
    {"zéro", "0", true, 5},
    {"aucun", "nul", true, 5},
    {"14-18", "Première Guerre mondiale", true, 6},
    {"guerre de 14", "Première Guerre mondiale", true, 6},
    {"1ère guerre mondiale", "Première Guerre mondiale", false, 6},
    {"39 45", "Seconde Guerre mondiale", true, 7},
    {"Irlande", "Islande", false, 8},
    {"Amérique", "Afrique", false, 8},
    {"decilitre", "décilitre", true, 8},
    {"décalitre", "décilitre", false, 8},
    {"Chapitre 14", "Chapitre XIV", true, 10},
    {"Chapitre XV", "Chapitre XIV", false, 10},
    {"chapitre quatorze", "Chapitre XIV", false, 10},
    {"19eme siecle", "XIXe siècle", true, 10},
    {"dix-neuvième siècle", "XIXe siècle", false, 10},
    {"Lile", "Lille", false, 10},
    {"Tome é", "Tome II", true, 10},
    {"01789", "1789", false, 11},
    {"quatre vingt", "Quatre-vingts", true, 9},
    {"mille neuf cent quatorze", "1914", true, 17},
    {"1980", "Les années 80", true, 12},
    {"années 80", "1980", true, 12},
    {"5 kg", "5 kilos", true, 14},
    {"1 000", "1000", true, 14},
    {"Gemini 11", "Apollo 11", false, 14},
    {"5 m", "5 km", false, 14},
    {"14/07/1789", "14 juillet 1789", true, 17},
    {"le Rhone", "Le Rhône", true, 17},
    {"Kafe", "Café", true, 17},
    {"cœur", "coeur", true, 17},
    {"vingt cinq", "25", true, 17},
    {"21", "vingt et un", false, 25},
    {"la moitié", "1/2", true, 17},
    {"c'est Paris", "Paris", true, 19},
    {"Paris", "Paris, France", false, 25},
    {"é", "2", true, 23},
    {"Marseillan", "Marseille", true, 9},
    {"lille", "Lille", true, 3},
    {"Morvelt", "Morvelt X", true, 17},
    {"Tome", "Tome X", false, 10},
    {"Tome 10", "Tome X", true, 10},
    {"", "Paris", false, 1},
    {"  ", "Elle", false, 1},
    {"", "", false, 1},
};
// clang-format on

TEST(AnswerChecker, JudgesTypedAnswers) {
  for (const Case& c : cases) {
    const auto [accepted, step] = AnswerChecker::judge(c.typed, c.right);
    EXPECT_EQ(accepted, c.accepted) << c.typed << " for " << c.right;
    EXPECT_EQ(static_cast<int>(step), c.step) << c.typed << " for " << c.right;
  }
}

TEST(AnswerChecker, KnowsTheWrongChoices) {
  const std::vector<std::string> wrong = {"Lyon", " Évian "};
  EXPECT_TRUE(AnswerChecker::isWrongSquareAnswers("  évian", wrong));
  EXPECT_FALSE(AnswerChecker::isWrongSquareAnswers("evian", wrong));
}

TEST(AnswerChecker, SurvivesAnyInput) {
  const std::string digits(60, '9');
  EXPECT_TRUE(AnswerChecker::isValidAnswer(digits + " ans", digits + " ans"));
  EXPECT_FALSE(AnswerChecker::isValidAnswer(digits + " ans", "vingt ans"));
  for (const char* broken :
       {"\xC3", "Par\xFFis \x80", "\xF0\x9F\x8E", "\xF7\xBF\xBF\xBF", "\xF0\x9F\x8E\xB2"})
    EXPECT_FALSE(AnswerChecker::isValidAnswer(broken, "Marseille")) << broken;
}

TEST(AnswerChecker, FoldsTexts) {
  struct {
    Text (*fold)(const Text&);
    Text text, expected;
  } const folds[] = {
      {removeDoubleSpaces, u"a   b", u"a  b"},
      {removePrefix, u"  Le   Chat  ", u"Chat"},
      {removeWord, u"la annee 1980", u"la  1980"},
      {replaceUnits, u"10 minute", u"10 min"},
      {replacePhonetic, u"quiche", u"kikhe"},
      {replaceSpecialPrefix, u"aujourd'hui l'eau", u"aujourhui eau"},
      {convertNumbersToLetters, u"12ans 1 2", u"douzeans un deux"},
      {convertRangToLetter, u"quatre-vingtieme 2e 3e", u"quatre-vingt 2 3e"},
      {convertFractions, u"1/2 1/2", u" demi 1/2 "},
      {getFirstRomanNumber, u"XIXeme CLIVE Xe", u"X"},
      {convertRomanToNumbers, u"taxi xi", u"ta11 11"},
      {replaceMonth, u"fevrier janvier", u"02 janvier"},
      {[](const Text& text) { return preprocessString(text); }, u"Chapitre XIV", u"khapitrekatorze"},
      {[](const Text& text) { return preprocessString(text, Roman::Keep); }, u"Chapitre XIV", u"khapitrexiv"},
  };
  for (const auto& f : folds) EXPECT_EQ(f.fold(f.text), f.expected);

  EXPECT_EQ(replaceCaracNumber(u"é-é"), u"26é");
  EXPECT_EQ(removeUppercase(u"ŒUVRE À ŸŽ ΩЯ"), u"œuvre à ÿž ωя");
}

TEST(AnswerChecker, ReadsAndWritesNumbers) {
  const std::pair<int, Text> words[] = {{0, u"zéro"},
                                        {21, u"vingt-et-un"},
                                        {71, u"soixante onze"},
                                        {80, u"quatre-vingt"},
                                        {99, u"quatre-vingt dix-neuf"},
                                        {200, u"deux cents"},
                                        {1914, u"un mille neuf cent quatorze"},
                                        {2'000'000, u"deux millions"}};
  for (const auto& [number, text] : words) EXPECT_EQ(numberToLetters(number), text);
  for (const char16_t* text : {u"0", u"0012", u"-5", u" 12 ", u"1e3", u"0x1F"})
    EXPECT_TRUE(isNumeric(text)) << testing::PrintToString(text);
  for (const char16_t* text : {u"", u"00", u"1.5", u"12abc", u"1e", u"4294967296"})
    EXPECT_FALSE(isNumeric(text)) << testing::PrintToString(text);
  EXPECT_EQ(romanToInt(u"CCCXCIX"), 399);
}

TEST(AnswerChecker, MeasuresLikeness) {
  EXPECT_EQ(similarText(u"bafoobar", u"barfoo"), 5u);
  EXPECT_EQ(similarText(u"barfoo", u"bafoobar"), 3u);
  const Text shared(19, u'a');
  EXPECT_TRUE(areSimilar(shared + u"bbbbbb", shared + u"cccccc"));  // exactly at the threshold
  EXPECT_FALSE(areSimilar(shared.substr(1) + u"bbbbbbb", shared.substr(1) + u"ccccccc"));
  EXPECT_EQ(levenshtein(u"islande", u"irlandais"), 4u);
}

}  // namespace
}  // namespace quorbel
