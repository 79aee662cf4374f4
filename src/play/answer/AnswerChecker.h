#pragma once

#include <string>
#include <vector>

namespace quorbel {

// Compares a typed answer with one right answer by fixed rules. They forgive slips, missing accents and
// articles, a missing first name, and numbers written in another way. Texts are UTF-8. Nothing is kept
// between calls. The verdict is given by TypedAnswer, which knows the whole question and only asks this class
// for advice. So don't change the tables here when a verdict is unfair: change TypedAnswer, or the question.
class AnswerChecker {
 public:
  // What settled a verdict. The tests run in this order and the first that can tell decides.
  enum class Step {
    Empty = 1,
    Same = 2,
    SameButForCase = 3,
    One = 4,
    Zero = 5,
    FirstWorldWar = 6,
    SecondWorldWar = 7,
    CloseNames = 8,
    FewSlips = 9,
    RomanNumerals = 10,
    Numbers = 11,
    Decade = 12,
    NumbersWithWords = 14,
    PunctuatedNumbers = 16,
    Key = 17,
    KeyWithUnits = 18,
    KeyWithoutFillers = 19,
    Surname = 20,
    KeyAgainstFillers = 21,
    OtherOrder = 22,
    KeyboardDigits = 23,
    OneWord = 24,
    NothingFits = 25,
  };
  struct Verdict {
    bool accepted;
    Step step;
  };

  // Whether the typed text is accepted as this right answer. An empty one never is.
  static bool isValidAnswer(const std::string& typed, const std::string& right);
  static Verdict judge(const std::string& typed, const std::string& right);

  // Whether the typed text is one of the question's wrong choices, which no tolerance may make right.
  static bool isWrongSquareAnswers(const std::string& typed, const std::vector<std::string>& wrongAnswers);
};

}  // namespace quorbel
