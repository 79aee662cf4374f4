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

TEST_F(AppTest, ALongNameHidesNobodysFace) {
  launch();
  const auto cast = make<TitleCast>();
  cast->layout({120, 520, 400, 92}, 850);
  stage_->addChild(cast);
  cast->welcome(stage_->clock());
  frames(60);
  const double highest = cast->childAt(1)->y();
  cast->makeRoom({250, 720, 140, 60});
  EXPECT_EQ(cast->childAt(1)->y(), highest);
  cast->makeRoom({90, 720, 460, 60});
  constexpr double AIR = 40;  // above a hat, in the picture
  for (const int star : {1, 2}) EXPECT_GE(cast->childAt(star)->bounds(nullptr).y + AIR, 780) << star;
}

TEST_F(AppTest, ThePrizeIsOnlyShownWhereItStandsClearOfTheButton) {
  launch();
  const auto prize = make<TitlePrize>();
  // The second is all that a 4:3 tablet has between the title and the cast.
  for (const auto& [room, fits] : {std::pair{60.0, false}, {140.0, true}, {300.0, true}}) {
    prize->layout(400, 400 + room);
    EXPECT_EQ(prize->fits(), fits) << room;
    EXPECT_EQ(fits, prize->bounds(nullptr).bottom() <= 400 + room) << room;
  }
}

}  // namespace quorbel
