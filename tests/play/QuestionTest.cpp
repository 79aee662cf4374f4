#include "play/Question.h"

#include <algorithm>
#include <map>

#include "support/DeviceTest.h"

using namespace quorbel;

namespace {

using Texts = std::vector<std::string>;

class QuestionTest : public DeviceTest {
 protected:
  static Texts sorted(Texts texts) {
    std::sort(texts.begin(), texts.end());
    return texts;
  }
};

TEST_F(QuestionTest, ProposalsHoldTheFirstRightAnswerAndEveryWrongOne) {
  const std::pair<const char*, Texts> cases[] = {{"c|d", {"a", "b", "c", "d"}},
                                                 {"", {"", "a", "b"}},
                                                 {"c|d|e", {"a", "b", "c", "d", "e"}},
                                                 {"c|d|!e|!", {"!", "a", "b", "c", "d"}}};
  for (const auto& [squareBad, carre] : cases) {
    Question question;
    question.questionVO(QuestionVO{.question = "?", .good = "a|A", .duoBad = "b", .squareBad = squareBad});
    question.questionVO(std::nullopt);
    EXPECT_EQ(question.text(), "?");
    EXPECT_EQ(question.good(), (Texts{"a", "A"}));
    EXPECT_EQ(sorted(question.duo()), (Texts{"a", "b"}));
    EXPECT_EQ(sorted(question.carre()), carre);
  }
}

TEST_F(QuestionTest, TheRightAnswerIsNowhereMoreOftenThanElsewhere) {
  Question question;
  std::map<long, int> places;
  for (int i = 0; i < 4000; ++i) {
    question.questionVO(QuestionVO{.good = "a", .duoBad = "b", .squareBad = "c|d"});
    ++places[std::find(question.carre().begin(), question.carre().end(), "a") - question.carre().begin()];
  }
  for (const auto& [place, count] : places) EXPECT_NEAR(count, 1000, 120) << place;
}

}  // namespace
