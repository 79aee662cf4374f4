#include "app/AppTest.h"
#include "app/title/TitleCast.h"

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

}  // namespace quorbel
