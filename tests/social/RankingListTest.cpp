#include "social/ranking/RankingList.h"

#include "ui/UiTest.h"

using namespace quorbel;

namespace {

struct RankingListTest : UiTest {
  RankingListTest() : UiTest(640, 1136, {"rankingui", Podium::PICTURE, Podium::SIGN}) {}
};

TEST_F(RankingListTest, WhoWaitsForAnotherRankingSeesItsRowsComeAlsoIfTheyAreTheSame) {
  const std::vector<RankVO> ranking{{.userID = "7", .name = "Anna", .rank = 1}};
  const auto list = make<RankingList>(800);
  stage_->addChild(list);
  for (const bool waits : {true, false}) {
    list->show(ranking);
    frames(2);
    if (waits) list->await();
    frames(1);
    EXPECT_EQ(seesText(*stage_, "Anna"), !waits);
    list->show(ranking);
    EXPECT_EQ(seesText(*stage_, "Anna"), !waits);
    frames(2);
    EXPECT_TRUE(seesText(*stage_, "Anna"));
  }
}

}  // namespace
