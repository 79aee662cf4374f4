#include "app/AppTest.h"
#include "app/title/TitleCast.h"
#include "app/title/TitlePrize.h"

namespace quorbel {

TEST_F(AppTest, WhoIsDrawnTooLateStaysAwayFromATitleThatIsLeft) {
  launch();
  const auto cast = make<TitleCast>();
  cast->layout({120, 520, 400, 92}, 850);
  stage_->addChild(cast);
  const auto seen = [&] {
    int stars = 0;
    for (int i = 0; i < cast->numChildren(); ++i) stars += cast->childAt(i)->visible();
    return stars;
  };
  cast->welcome(stage_->clock());
  cast->leave(0);
  frames(1);
  EXPECT_EQ(seen(), 0);
  cast->welcome(stage_->clock());
  frames(1);
  EXPECT_EQ(seen(), 3);
}

TEST_F(AppTest, ThePrizeIsOnlyShownWhereItStandsClearOfTheButton) {
  launch();
  const auto prize = make<TitlePrize>();
  for (const double room : {60.0, 300.0}) {
    prize->layout(400, 400 + room);
    EXPECT_EQ(prize->fits(), prize->bounds(nullptr).bottom() <= 400 + room) << room;
  }
}

}  // namespace quorbel
