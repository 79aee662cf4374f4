#include "server/login/ProgressSummary.h"

#include <gtest/gtest.h>

namespace quorbel {

TEST(ProgressSummaryTest, CountsOnlyWhatIsWhole) {
  const std::string won = "[5,5,5,5,5,5,1]", lost = "[5,5,5,5,5,5,0]", open = "[5,5,5,5,5,5]";
  const std::string six = R"("0":W,"1":W,"2":W,"3":W,"4":W,"5":W)", list = "W,W,W,L,O,W";
  const struct {
    std::string userInfo;
    int superChampions, champions;
  } cases[] = {
      {R"({"progress":{"l":{"1":{)" + six + "}}}}", 0, 6},
      {R"({"progress":{"l":{"1":{)" + six + R"(,"6":2}}}})", 1, 6},
      {R"({"progress":{"l":{"1":{"0":W,"6":2}}}})", 0, 1},
      {R"({"progress":{"l":[[)" + list + ",1]]}}", 1, 4},
      {R"({"progress":{"l":{"1":{"0":{"0":5,"6":1},"1":{"0":5,"6":0},"2":{"0":5}}}}})", 0, 1},
      {R"({"progress":{"sl":{"a":{"vI":3,"p":[)" + list + ",1]}}}}", 1, 4},
      {R"({"progress":{"sl":{"a":{"vI":3,"p":[)" + list + ",1,0]}}}}", 0, 4},
      {R"({"progress":{"sl":{"a":{"vI":-1,"p":[)" + list + ",1]}}}}", 0, 0},
      {R"({"progress":{"sl":{"a":{"vI":3,"p":{)" + six + R"(,"6":1}}}}})", 0, 0},
      {R"({"progress":{"l":7,"sl":"x"}})", 0, 0},
  };
  for (auto [text, superChampions, champions] : cases) {
    for (const auto& [letter, value] : {std::pair{'W', won}, {'L', lost}, {'O', open}}) {
      for (auto at = text.find(letter); at != std::string::npos; at = text.find(letter))
        text.replace(at, 1, value);
    }
    const auto summary = ProgressSummary::of(Value::parse(text));
    EXPECT_EQ(summary.superChampions, superChampions) << text;
    EXPECT_EQ(summary.champions, champions) << text;
  }
}

}  // namespace quorbel
